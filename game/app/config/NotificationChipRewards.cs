using Newtonsoft.Json;

namespace Blackjack;

/// <summary>The chips that a push notification brings, by the name that it carries.</summary>
public sealed class NotificationChipRewards
{
    [JsonProperty("key")]
    public string Key { get; set; } = "";

    [JsonProperty("value")]
    public long Value { get; set; }
}

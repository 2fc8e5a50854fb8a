using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What is counted, in terms that only the game understands.</summary>
public sealed class ObjectiveSettingsModel
{
    [JsonProperty("key")]
    public string? Key { get; set; }

    [JsonConverter(typeof(ToStringConverter))]
    [JsonProperty("payload")]
    public string? Payload { get; set; }
}

using Newtonsoft.Json;

namespace Blackjack;

/// <summary>The quests that the server hands out together, and the time in which they can be played.</summary>
public sealed class QuestAllocation
{
    /// <summary>In seconds since 1970, like the end.</summary>
    [JsonProperty("starts_at")]
    public long StartsAt { get; set; }

    [JsonProperty("ends_at")]
    public long EndsAt { get; set; }

    /// <summary>In the order in which they are shown.</summary>
    [JsonProperty("missions", NullValueHandling = NullValueHandling.Ignore)]
    public List<QuestConfig> QuestConfigs { get; set; } = [];
}

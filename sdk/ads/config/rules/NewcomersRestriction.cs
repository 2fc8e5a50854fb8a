using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>How long a new player gets no interstitials.</summary>
public sealed class NewcomersRestriction
{
    [JsonProperty("first_session_only")]
    public bool FirstSessionOnly { get; set; }

    /// <summary>Counts the times that the rules were asked, not the ads that were shown.</summary>
    [JsonProperty("block_first_impressions")]
    public int BlockFirstImpressions { get; set; }

    [JsonProperty("block_first_seconds")]
    public float BlockFirstSeconds { get; set; }

    [JsonProperty("timer_counts_in_background")]
    public bool TimeCountsInBackground { get; set; }

    [JsonProperty("custom_counter_key")]
    public string? CustomCounterKey { get; set; }

    [JsonProperty("block_custom_counter")]
    public int BlockCustomCounter { get; set; }
}

using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>When a player counts as a valuable one.</summary>
public sealed class GcProEventConfig
{
    /// <summary>Games that must have ended.</summary>
    [JsonProperty("games")]
    public int Games { get; set; }

    /// <summary>How many of the first interstitials are averaged.</summary>
    [JsonProperty("interstitial_count")]
    public int InterstitialCount { get; set; }

    [JsonProperty("interstitial_avg_cpm")]
    public double InterstitialAvgCpm { get; set; }
}

using Newtonsoft.Json;

namespace KestRune.Analytics;

/// <summary>What a player has to reach for the event "GC_pro".</summary>
public sealed class GcProEventConfig
{
    /// <summary>Remote configuration holds a list of rules under this key, of which only the first counts.</summary>
    public const string Key = "appsflyer_gc_pro_events";

    [JsonProperty("games")]
    public int Games { get; set; }

    /// <summary>How many of the player's first interstitials are looked at.</summary>
    [JsonProperty("interstitial_count")]
    public int InterstitialCount { get; set; }

    /// <summary>What a thousand such interstitials have to earn.</summary>
    [JsonProperty("interstitial_avg_cpm")]
    public double InterstitialAvgCpm { get; set; }
}

using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Factors, by network, on the revenue by which ads are ranked.</summary>
public sealed class NetworkRankingMultiplier
{
    [JsonProperty("interstitial")]
    public Dictionary<string, float>? InterstitialRankings { get; set; }
}

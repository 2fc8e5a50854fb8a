using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Factors on what the ads of a network count for when the best one is chosen.</summary>
public sealed class NetworkRankingMultiplier
{
    [JsonProperty("interstitial")]
    public Dictionary<string, float>? InterstitialRankings { get; set; }
}

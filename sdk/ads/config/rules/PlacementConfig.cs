using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>When an interstitial may come at one place in the game.</summary>
public sealed class PlacementConfig
{
    [JsonProperty("interstitial_probability")]
    public float InterstitialProbability { get; set; }

    /// <summary>The number of single interstitials between two back-to-back pairs; -1 for no pairs.</summary>
    [JsonProperty("interstitial_back_to_back_frequency")]
    public int BackToBackFrequency { get; set; } = -1;

    [JsonProperty("interstitial")]
    public Restrictions? Restrictions { get; set; }
}

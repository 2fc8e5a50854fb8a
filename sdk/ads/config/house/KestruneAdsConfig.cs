using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The maker's own ads.</summary>
public sealed class KestruneAdsConfig
{
    /// <summary>They serve as rewarded videos too.</summary>
    [JsonProperty("interstitials")]
    public KestruneInterstitialsConfig? Interstitials { get; set; }
}

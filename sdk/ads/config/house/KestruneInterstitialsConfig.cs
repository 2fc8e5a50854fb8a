using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The maker's own videos, and how one is chosen.</summary>
public sealed class KestruneInterstitialsConfig
{
    [JsonProperty("creatives")]
    public List<KestruneCreative?>? Creatives { get; set; }

    /// <summary>0 or less for no limit.</summary>
    [JsonProperty("per_session_impression_limit")]
    public int PerSessionImpressionLimit { get; set; }

    /// <summary>By weight instead of in turn.</summary>
    [JsonProperty("enable_probability")]
    public bool EnableProbability { get; set; }
}

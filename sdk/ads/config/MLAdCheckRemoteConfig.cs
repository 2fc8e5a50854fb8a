using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Where the model lies that decides on interstitials in place of the rules.</summary>
public sealed class MLAdCheckRemoteConfig
{
    [JsonProperty("url")]
    public string? Url { get; set; }
}

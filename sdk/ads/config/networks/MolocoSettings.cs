using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What this network's adapter is started with.</summary>
public sealed class MolocoSettings
{
    [JsonProperty("ios_app_key")]
    public string? IosAppKey { get; set; }

    [JsonProperty("android_app_key")]
    public string? AndroidAppKey { get; set; }
}

using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The game's name in this network's auctions.</summary>
public sealed class LiftoffSettings
{
    [JsonProperty("ios_app_id")]
    public string? IosAppId { get; set; }

    [JsonProperty("android_app_id")]
    public string? AndroidAppId { get; set; }
}

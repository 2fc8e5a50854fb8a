/*
 * Filled from the "max" section of AdsConfig; without their keys, SelectiveInit is false and both
 * banner ids are null.
 */
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What the primary mediation is started with.</summary>
public sealed class MAXSettings
{
    [JsonProperty("selective_init")]
    public bool SelectiveInit { get; set; }

    [JsonProperty("ios_banner_id")]
    public string? IosBannerId { get; set; }

    [JsonProperty("android_banner_id")]
    public string? AndroidBannerId { get; set; }
}

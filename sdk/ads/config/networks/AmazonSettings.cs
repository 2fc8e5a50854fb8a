/*
 * Keeps an iOS and an Android value for the key and for each slot. PlatformHelper.GetId chooses
 * from pairs of this kind and returns the Android one. A key missing from the JSON leaves null, so
 * each value needs a check before use.
 */
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The key and the slots for bids that are fetched before a request.</summary>
public sealed class AmazonSettings
{
    [JsonProperty("ios_sdk_key")]
    public string? IosSdkKey { get; set; }

    [JsonProperty("android_sdk_key")]
    public string? AndroidSdkKey { get; set; }

    [JsonProperty("ios_banner_id")]
    public string? IosBannerId { get; set; }

    [JsonProperty("android_banner_id")]
    public string? AndroidBannerId { get; set; }

    [JsonProperty("ios_leaderboard_id")]
    public string? IosLeaderboardId { get; set; }

    [JsonProperty("android_leaderboard_id")]
    public string? AndroidLeaderboardId { get; set; }

    [JsonProperty("ios_interstitial_id")]
    public string? IosInterstitialId { get; set; }

    [JsonProperty("android_interstitial_id")]
    public string? AndroidInterstitialId { get; set; }
}

/*
 * Holds the placement lists from the remote JSON; a missing key leaves its list null, not empty.
 */
using Kestrune.Telemetry.Proxy.Contracts;
using Newtonsoft.Json;

namespace Kestrune.Telemetry.Proxy.Platform;

/// <inheritdoc/>
public sealed class PlacementConfig : IPlacementConfig
{
    [JsonProperty("interstitial")]
    public string[]? Interstitial { get; set; }

    [JsonProperty("rewarded_video")]
    public string[]? RewardedVideo { get; set; }
}

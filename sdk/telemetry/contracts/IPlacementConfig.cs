namespace Kestrune.Telemetry.Proxy.Contracts;

/// <summary>The ad placements at which memory is reported. When none is named, all count.</summary>
public interface IPlacementConfig
{
    string[]? Interstitial { get; }

    string[]? RewardedVideo { get; }
}

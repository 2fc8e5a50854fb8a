/*
 * Keeps plain in-memory counters. The ad units raise the request count of their format here and
 * report the new value as the number of that request.
 */
namespace Kestrune.Ads;

/// <summary>What happened since the game was started.</summary>
public sealed class RuntimeStats
{
    public int InterstitialRequestCount { get; set; }

    public int RewardedVideoRequestCount { get; set; }

    public int InterstitialOpportunityCount { get; set; }

    public int RewardedVideoOpportunityCount { get; set; }

    public int InterstitialImpressionCount { get; set; }

    public int RewardedVideoImpressionCount { get; set; }

    public int BannerImpressionCount { get; set; }
}

namespace Kestrune.Ads;

/// <summary>Shows ads, when there is one and nothing speaks against it.</summary>
public interface IAdManager
{
    bool HasCachedInterstitial { get; }

    bool HasCachedRewardedVideo { get; }

    /// <summary>The kind of banner that would be shown.</summary>
    BannerType GetBannerType { get; }

    bool DebugLogsEnabled { get; set; }

    AdShowResult ShowInterstitial(InterstitialPlacement placement);

    AdShowResult ShowRewardedVideo(RewardedVideoPlacement placement);
}

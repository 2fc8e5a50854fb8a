namespace Kestrune.Ads;

/// <summary>Shows ads, when there is one and nothing speaks against it.</summary>
public interface IAdManager
{
    bool HasCachedInterstitial { get; }

    bool HasCachedRewardedVideo { get; }

    bool DebugLogsEnabled { get; set; }

    AdShowResult ShowInterstitial(InterstitialPlacement placement);

    AdShowResult ShowRewardedVideo(RewardedVideoPlacement placement);
}

/*
 * Stands in where no ad is ever to appear: nothing counts as cached, and both shows return the
 * shared AdShowResult.Fail. Its task has already ended with false, so a caller that awaits it goes
 * on at once and gives no reward.
 */
using KestRune;

namespace Kestrune.Ads;

/// <summary>For a game without ads.</summary>
public class NoAds : IAdManager, ISDKModule
{
    const string DebugLogsPrefsKey = "KRN_AdManager_EnableDebugLogs";

    public bool AutoInit { get; set; } = true;

    public bool Initialized { get; private set; }

    public bool HasCachedInterstitial => false;

    public bool HasCachedRewardedVideo => false;

    public BannerType GetBannerType => BannerType.Banner;

    public bool DebugLogsEnabled
    {
        get => StoredSettingsEx.GetBool(DebugLogsPrefsKey, defaultValue: false);
        set => StoredSettingsEx.SetBool(DebugLogsPrefsKey, value);
    }

    public Task Init()
    {
        Initialized = true;
        return Task.CompletedTask;
    }

    public AdShowResult ShowInterstitial(InterstitialPlacement placement) => AdShowResult.Fail;

    public AdShowResult ShowRewardedVideo(RewardedVideoPlacement placement) => AdShowResult.Fail;
}

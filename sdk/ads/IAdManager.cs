namespace Kestrune.Ads;

/// <summary>Shows ads when one is loaded and the rules allow it.</summary>
public interface IAdManager
{
    /// <summary>Before each interstitial and rewarded video.</summary>
    event Action<AdWillBeShownEventArgs>? AdWillBeShown;

    /// <summary>When the game is uncovered again, however the show ended.</summary>
    event Action<AdWasShownEventArgs>? AdWasShown;

    event Action<AdWillBeShownEventArgs>? InterstitialWillBeShown;

    event Action<AdWasShownEventArgs>? InterstitialWasShown;

    event Action<AdWillBeShownEventArgs>? RewardedVideoWillBeShown;

    event Action<AdWasShownEventArgs>? RewardedVideoWasShown;

    event Action<AdWasShownEventArgs>? BannerAdWasShown;

    AdStats Stats { get; }

    /// <summary>Null before the ads have been started.</summary>
    AdsConfig? Config { get; }

    bool IsShowingAd { get; }

    /// <summary>Stays true while the banner makes room for a video.</summary>
    bool IsShowingBanner { get; }

    bool HasCachedInterstitial { get; }

    bool HasCachedRewardedVideo { get; }

    bool DebugLogsEnabled { get; set; }

    /// <summary>A value that rules and models can refer to by its key.</summary>
    void SetUserAttribute(string key, int value);

    /// <inheritdoc cref="SetUserAttribute(string, int)"/>
    void SetUserAttribute(string key, float value);

    /// <inheritdoc cref="SetUserAttribute(string, int)"/>
    void SetUserAttribute(string key, string value);

    /// <summary>Like an attribute, but read when it is needed. Registering a key again has no effect.</summary>
    void RegisterCustomCounter(string key, Func<int> accessFunc);

    void UnregisterCustomCounter(string key);

    /// <summary>A rule of the game's own, which is given the placement and says whether an interstitial may come.</summary>
    void RegisterCustomInterstitialRestriction(string analyticsKey, Func<string, bool> restrictionFunc);

    void UnregisterCustomInterstitialRestriction(string analyticsKey);

    void RequestInterstitial();

    AdShowResult ShowInterstitial(InterstitialPlacement placement);

    AdShowResult ShowInterstitial(string placement);

    /// <summary>Checks the rules now, for an ad that is to be shown a little later. Null when there will be none.</summary>
    IDelayedAdWrapper? TryGetDelayedInterstitialWrapper(string placement);

    void RequestRewardedVideo();

    AdShowResult ShowRewardedVideo(RewardedVideoPlacement placement);

    AdShowResult ShowRewardedVideo(string placement);

    /// <summary>For a video that is to be shown a little later. Null when none is loaded.</summary>
    IDelayedAdWrapper? TryGetDelayedRewardedWrapper(string placement);

    void ShowBanner();

    void HideBanner();

    /// <summary>The kind of banner that would be shown.</summary>
    BannerType GetBannerType();

    void ShowDebugScreen();

    void ShowMediationDebugger();
}

using Kestrune.Ads.Proxy;

namespace Kestrune.Ads;

/// <summary>A source of ads. Every report that it raises carries the id of the ad unit that it is about.</summary>
public abstract class AdProvider
{
    public Action<AdInfo>? InterstitialAdClicked;
    public Action<AdInfo>? InterstitialAdShown;
    public Action<AdInfo>? InterstitialAdHidden;
    public Action<AdInfo>? InterstitialAdLoaded;
    public Action<ErrorInfo>? InterstitialAdFailedToLoad;
    public Action<ErrorInfo>? InterstitialAdFailedToDisplay;
    public Action<string>? InterstitialAdExpired;

    public Action<AdInfo>? RewardedAdClicked;
    public Action<AdInfo>? RewardedAdShown;
    public Action<AdInfo>? RewardedAdHidden;
    public Action<AdInfo>? RewardedAdLoaded;
    public Action<ErrorInfo>? RewardedAdFailedToLoad;
    public Action<ErrorInfo>? RewardedAdFailedToDisplay;
    public Action<string>? RewardedAdExpired;

    /// <summary>The video has told the player that its reward is earned, and is still open. Not every source says so before the end.</summary>
    public Action? RewardedAdEarned;

    public Action<AdInfo>? BannerAdClicked;

    /// <summary>Each load of a banner is one impression.</summary>
    public Action<AdInfo>? BannerAdLoaded;

    protected AdManager adManager = null!;
    protected IProxy proxy = null!;

    /// <summary>A slot that the provider lays out itself, whatever the configuration's slots are.</summary>
    public IAdSlotLayout? InterstitialAdSlot { get; protected set; }

    /// <inheritdoc cref="InterstitialAdSlot"/>
    public IAdSlotLayout? RewardedVideoAdSlot { get; protected set; }

    /// <summary>The provider sets this once it has started. It gets no request before that.</summary>
    public virtual bool Initialized { get; set; }

    /// <summary>What the configuration calls it, under "mediation".</summary>
    public abstract string Name { get; }

    /// <summary>The current configuration. Providers start after it has been read.</summary>
    public AdsConfig AdsConfig => adManager.Config!;

    /// <summary>An exception from here ends the start of all ads.</summary>
    public virtual Task Init(AdManager adManager)
    {
        this.adManager = adManager;
        proxy = adManager.Proxy;
        return Task.CompletedTask;
    }

    public virtual IAdUnit GetInterstitialAdUnit(string? adUnitId, string? tag, IAdUnitSettings settings) =>
        new InterstitialAdUnit(this, adManager.AnalyticsHelper, adManager.PublisherSignals, adManager.Stats, tag, settings);

    public virtual IAdUnit GetRewardedVideoAdUnit(string? adUnitId, string? tag, IAdUnitSettings settings) =>
        new RewardedVideoAdUnit(this, adManager.AnalyticsHelper, adManager.PublisherSignals, adManager.Stats, tag, settings);

    /// <summary>Is answered by exactly one report: loaded, or failed to load.</summary>
    public abstract void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings);

    /// <summary>
    /// Reports shown, clicked and hidden, or else failed to display, and then calls back once. The next show may begin inside
    /// that call.
    /// </summary>
    public abstract void ShowInterstitial(string adUnitId, Action callback);

    /// <summary>When the loaded ad can no longer be shown: clears the unit's loaded flag, then reports the expiry.</summary>
    public virtual void CheckIfInterstitialExpired(string adUnitId, InterstitialAdUnit adUnit)
    {
    }

    /// <inheritdoc cref="RequestInterstitial"/>
    public abstract void RequestRewardedVideo(string adUnitId, float cpmFloor, IAdUnitSettings? settings);

    /// <summary>Like <see cref="ShowInterstitial"/>; the callback is told whether the reward was earned.</summary>
    public abstract void ShowRewardedVideo(string adUnitId, Action<bool> callback);

    /// <inheritdoc cref="CheckIfInterstitialExpired"/>
    public virtual void CheckIfRewardedVideoExpired(string adUnitId, RewardedVideoAdUnit adUnit)
    {
    }

    /// <summary>Shows the banner, or moves it. Only the primary provider is asked.</summary>
    public virtual void ShowBanner(BannerPosition bannerPosition, float cpmFloor)
    {
    }

    public virtual void HideBanner()
    {
    }

    public virtual BannerType GetBannerType() => BannerType.Banner;

    public virtual void ShowMediationDebugger()
    {
    }
}

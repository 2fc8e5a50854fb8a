/*
 * Keeps the game's wish for a banner apart from whether one may be on the screen, and reports
 * banners that load or are clicked. A wish made before the start has ended is only remembered; the
 * start then calls ShowBanner again. Controller and suppression are checked on each such call, so
 * UnsuppressBanner needs nothing but the remembered wish and position. The primary provider does
 * the drawing and raises the load and click events.
 */
using KestRune;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <content>The banner: the game asks for one, the controller allows it, and a video may hide it for a while.</content>
public partial class AdManager
{
    /// <summary>
    /// HideBanner leaves this as it is, so a banner asked for later stays hidden until
    /// UnsuppressBanner.
    /// </summary>
    bool bannerShouldBeSuppressed;

    public event Action<AdWasShownEventArgs>? BannerAdWasShown;

    public bool IsShowingBanner { get; private set; }

    /// <summary>Whether the game has asked for a banner, allowed or not.</summary>
    public bool BannerShouldBeShown { get; private set; }

    protected float BannerCpmFloor { get; private set; } = -1;

    public virtual void ShowBanner() => ShowBanner(BannerController.BannerPosition);

    public void ShowBanner(BannerPosition position)
    {
        Log.Info($"[RORIDU][Ads] ShowBanner({position})");
        BannerShouldBeShown = true;
        // Stored before the checks, so that a later ShowBanner without a position, from the start
        // or from UnsuppressBanner, puts the banner in the same place.
        BannerController.BannerPosition = position;
        if (!Initialized) return;
        if (!BannerController.BannerEnabled)
        {
            Log.Info("[RORIDU][Ads] Banners are disabled by controller");
            return;
        }

        // Turns true under suppression too: it says that the banner is granted, not that it can be
        // seen.
        IsShowingBanner = true;
        if (bannerShouldBeSuppressed) return;
        BannerCpmFloor = Config?.BannerCpmFloor ?? -1;
        AdProvider!.ShowBanner(BannerController.BannerPosition, BannerCpmFloor);
    }

    public virtual void HideBanner()
    {
        Log.Info("[RORIDU][Ads] HideBanner()");
        BannerShouldBeShown = IsShowingBanner = false;
        if (Initialized) AdProvider!.HideBanner();
    }

    public void SuppressBanner()
    {
        bannerShouldBeSuppressed = true;
        if (Initialized && BannerShouldBeShown) AdProvider!.HideBanner();
    }

    public void UnsuppressBanner()
    {
        bannerShouldBeSuppressed = false;
        if (Initialized && BannerShouldBeShown) ShowBanner();
    }

    public BannerType GetBannerType() => AdProvider?.GetBannerType() ?? BannerType.Banner;

    protected virtual void AdProvider_BannerAdLoaded(AdInfo adInfo)
    {
        Proxy.SetCrashMetadata("ad_type", "banner");
        Proxy.SetCrashMetadata("banner_ts", CrashTimestamp);
        Proxy.SetCrashMetadata("banner_network", adInfo.NetworkName);
        Proxy.SetCrashMetadata("banner_creative_id", adInfo.CreativeId);
        var payload = AnalyticsHelper.SetAdInfoAnalyticsPayload(new() { ["cpm_floor"] = BannerCpmFloor }, adInfo);
        AnalyticsHelper.LogEvent(AnalyticEvents.AdImpressionBanner, payload);
        ProcessAdRevenue(adInfo, AdProvider!.Name, "banner");
        BannerAdWasShown?.SafeInvoke(new AdWasShownEventArgs(null, [adInfo]));
    }

    protected virtual void AdProvider_BannerAdClicked(AdInfo adInfo) =>
        AnalyticsHelper.LogEvent(AnalyticEvents.AdClickBanner, AnalyticsHelper.SetAdInfoAnalyticsPayload([], adInfo));
}

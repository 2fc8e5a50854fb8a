/*
 * Turns what an ad unit tells about its show into analytics, statistics and revenue. Before a
 * show, the unit is tied to the four handlers of its format, after those of an earlier show have
 * been taken off. The handlers read the parameters and the shown time that the current show has
 * stored in the manager, so those must be set before the unit is shown. Impressions of both
 * formats go through ReportImpression; banner revenue joins at ProcessAdRevenue.
 */
namespace Kestrune.Ads;

/// <content>What is counted and reported while an ad is on the screen.</content>
public partial class AdManager
{
    protected virtual void AdProvider_InterstitialAdShown(IAdUnit adUnit, AdInfo adInfo) =>
        ReportImpression(AdFormat.Interstitial, InterstitialCustomAnalyticsParams, adUnit, adInfo, Stats.IncrementInterstitialImpressionCount);

    protected virtual void AdProvider_InterstitialAdClicked(IAdUnit adUnit, AdInfo adInfo)
    {
        Stats.IncrementInterstitialClickCount();
        LogCopy(AnalyticEvents.AdClickInterstitial, InterstitialCustomAnalyticsParams);
    }

    protected virtual void AdProvider_InterstitialAdHidden(IAdUnit adUnit, AdInfo adInfo)
    {
        // Milliseconds since just before the unit was told to show: 12:00:00.0 to 12:00:31.5 gives
        // 31500. The value stays in the parameters of this show, while LogCopy hands on a copy.
        InterstitialCustomAnalyticsParams["time"] = (Game.Clock.UtcNow - InterstitialShownTime).TotalMilliseconds;
        LogCopy(AnalyticEvents.AdCloseInterstitial, InterstitialCustomAnalyticsParams);
    }

    protected virtual void AdProvider_InterstitialAdFailedToDisplay(IAdUnit adUnit, ErrorInfo errorInfo)
    {
        // Goes into the parameters that the show shares, so events logged from them afterwards
        // carry the error as well.
        InterstitialCustomAnalyticsParams["error"] = errorInfo.Message;
        LogCopy(AnalyticEvents.AdFailedToDisplayInterstitial, InterstitialCustomAnalyticsParams);
    }

    protected virtual void AdProvider_RewardedAdShown(IAdUnit adUnit, AdInfo adInfo) =>
        ReportImpression(AdFormat.Rewarded, RewardedCustomAnalyticsParams, adUnit, adInfo, Stats.IncrementRewardedVideoImpressionCount);

    protected virtual void AdProvider_RewardedAdClicked(IAdUnit adUnit, AdInfo adInfo)
    {
        Stats.IncrementRewardedVideoClickCount();
        LogCopy(AnalyticEvents.AdClickRewarded, RewardedCustomAnalyticsParams);
    }

    protected virtual void AdProvider_RewardedAdHidden(IAdUnit adUnit, AdInfo adInfo)
    {
        RewardedCustomAnalyticsParams["time"] = (Game.Clock.UtcNow - RewardedShownTime).TotalMilliseconds;
        LogCopy(AnalyticEvents.AdCloseRewarded, RewardedCustomAnalyticsParams);
    }

    protected virtual void AdProvider_RewardedAdFailedToDisplay(IAdUnit adUnit, ErrorInfo errorInfo)
    {
        RewardedCustomAnalyticsParams["error"] = errorInfo.Message;
        LogCopy(AnalyticEvents.AdFailedToDisplayRewarded, RewardedCustomAnalyticsParams);
    }

    void ListenToInterstitial(IAdUnit unit)
    {
        // A unit can be shown more than once. Without this, its second show would have two
        // handlers of a kind and count one impression twice.
        StopListening(unit);
        unit.OnShown += AdProvider_InterstitialAdShown;
        unit.OnClicked += AdProvider_InterstitialAdClicked;
        unit.OnHidden += AdProvider_InterstitialAdHidden;
        unit.OnFailedToDisplay += AdProvider_InterstitialAdFailedToDisplay;
    }

    void ListenToRewarded(IAdUnit unit)
    {
        StopListening(unit);
        unit.OnShown += AdProvider_RewardedAdShown;
        unit.OnClicked += AdProvider_RewardedAdClicked;
        unit.OnHidden += AdProvider_RewardedAdHidden;
        unit.OnFailedToDisplay += AdProvider_RewardedAdFailedToDisplay;
    }

    // The unit's last show may have been one of the other format.
    void StopListening(IAdUnit unit)
    {
        // Subtracting a handler that is not there changes nothing, so this also suits a unit that
        // has not been shown yet. Other listeners stay attached.
        unit.OnShown = unit.OnShown - AdProvider_InterstitialAdShown - AdProvider_RewardedAdShown;
        unit.OnClicked = unit.OnClicked - AdProvider_InterstitialAdClicked - AdProvider_RewardedAdClicked;
        unit.OnHidden = unit.OnHidden - AdProvider_InterstitialAdHidden - AdProvider_RewardedAdHidden;
        unit.OnFailedToDisplay = unit.OnFailedToDisplay - AdProvider_InterstitialAdFailedToDisplay - AdProvider_RewardedAdFailedToDisplay;
    }

    /// <summary>
    /// What differs by format comes from the format argument, except the counter in Stats, which
    /// the caller passes as count. An ad of unknown revenue is still logged and counted, since
    /// ProcessAdRevenue then just returns.
    /// </summary>
    void ReportImpression(AdFormat format, Dictionary<string, object?> payload, IAdUnit adUnit, AdInfo adInfo, Action count)
    {
        LogCopy(format.Impression, AnalyticsHelper.SetAdInfoAnalyticsPayload(payload, adInfo));
        ProcessAdRevenue(adInfo, adUnit.Mediation, format.RevenueFormat);
        count();
        Proxy.Analytics.SendAdEvent(AnalyticEvents.AdImpression);
    }

    void ProcessAdRevenue(AdInfo adInfo, string mediation, string adFormat)
    {
        // The -1 that stands for "unknown" would be booked as a dollar lost.
        if (!adInfo.HasKnownRevenue) return;
        Proxy.TrackAdRevenue(adInfo.DecimalRevenue, "USD", mediation, adInfo.NetworkName, adInfo.AdUnitId, adFormat);
        gcProHandler.TrackRevenue(adInfo, adFormat);
    }

    // The analytics write into the payload that they are given.
    void LogCopy(string eventName, Dictionary<string, object?> payload) => AnalyticsHelper.LogEvent(eventName, new(payload));
}

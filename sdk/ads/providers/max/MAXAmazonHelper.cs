/*
 * Asks the Amazon SDK for bids and passes each response or error to the MaxSdk as a local extra
 * parameter of the ad unit. Init has to succeed first; until then LoadInterstitial and
 * CreateBanner return without doing anything. Ids are read from the current configuration at each
 * use and chosen by platform. Both kinds of request end in Load, which connects the answer to the
 * right setter.
 */
using Kestrune.Logging;
using Platform;

namespace Kestrune.Ads;

/// <summary>Asks for a pre-bid for the first interstitial of a run and for every new banner, and hands the answer to the mediation.</summary>
public sealed class MAXAmazonHelper(AdManager adManager)
{
    const string AdNetworkInfo = "MAX";

    readonly ILogger logger = Log.Logger;
    bool amazonSdkInitialized;
    /// <summary>
    /// Cleared only when a request is really built, so calls made before Init or without an id do
    /// not use up the single attempt.
    /// </summary>
    bool isFirstInterstitialLoad = true;

    string? AmazonSdkKey => PlatformHelper.GetId(Settings?.IosSdkKey, Settings?.AndroidSdkKey);

    string? AmazonBannerID => PlatformHelper.GetId(Settings?.IosBannerId, Settings?.AndroidBannerId);

    string? AmazonLeaderboardID => PlatformHelper.GetId(Settings?.IosLeaderboardId, Settings?.AndroidLeaderboardId);

    string? AmazonInterstitialID => PlatformHelper.GetId(Settings?.IosInterstitialId, Settings?.AndroidInterstitialId);

    AmazonSettings? Settings => adManager.Config?.AmazonSettings;

    public void Init(bool enableLogs) => Guard.Run(() =>
    {
        if (string.IsNullOrEmpty(AmazonSdkKey))
        {
            logger.Warning?.Log("[RORIDU][Ads] Amazon sdk key is null or empty, please double check that it's properly configured");
            return;
        }

        AmazonAds.Instance.Initialize(AmazonSdkKey);
        if (enableLogs)
        {
            AmazonAds.Instance.EnableLogging(true);
            AmazonAds.Instance.EnableTesting(true);
        }

        // Reached only when nothing above threw or returned, so a failed start leaves all bid
        // requests switched off.
        amazonSdkInitialized = true;
    });

    public void LoadInterstitial(string adUnitId)
    {
        // The id is checked last, so its warning appears only when a request would otherwise have
        // been made.
        if (!amazonSdkInitialized || !isFirstInterstitialLoad || IsMissing(AmazonInterstitialID, "interstitial")) return;
        isFirstInterstitialLoad = false;
        Load(BuildAmazonInterstitialAdRequest(), MaxSdk.Instance.SetInterstitialLocalExtraParameter, adUnitId);
    }

    public void CreateBanner(string bannerAdUnitId, BannerType bannerType)
    {
        // Any type other than Banner is treated as a leaderboard of 728 by 90.
        var (slot, kind, width, height) = bannerType == BannerType.Banner
            ? (AmazonBannerID, "banner", 320, 50)
            : (AmazonLeaderboardID, "leaderboard", 728, 90);
        if (!amazonSdkInitialized || IsMissing(slot, kind)) return;
        Load(new APSBannerAdRequest(width, height, slot!, AdNetworkInfo), MaxSdk.Instance.SetBannerLocalExtraParameter, bannerAdUnitId);
    }

    /// <summary>
    /// The handlers are attached before LoadAd, so that a fast answer is not lost. A failure is
    /// handed over too, under its own key.
    /// </summary>
    static void Load(APSAdRequest request, Action<string, string, object> handOver, string adUnitId)
    {
        request.onSuccess += response => handOver(adUnitId, "amazon_ad_response", response);
        request.onFailedWithError += error => handOver(adUnitId, "amazon_ad_error", error);
        request.LoadAd();
    }

    APSInterstitialAdRequest BuildAmazonInterstitialAdRequest() => new(AmazonInterstitialID!, AdNetworkInfo);

    bool IsMissing(string? slot, string kind)
    {
        if (!string.IsNullOrEmpty(slot)) return false;
        logger.Warning?.Log($"[RORIDU][Ads] Amazon {kind} id is null or empty");
        return true;
    }
}

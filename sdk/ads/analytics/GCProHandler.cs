/*
 * Counts ended games and interstitial revenue in GcProProgress, and checks after each ended game
 * whether the event is due. Games arrive through the ad manager's analytics events, revenue
 * through TrackRevenue. Init must run first, because it sets the manager that the other steps
 * read.
 */
using KestRune.Analytics;
using Kestrune.Analytics;

namespace Kestrune.Ads;

/// <summary>Sends "GC_pro", once in a player's life, when enough games have ended and the first interstitials earned enough.</summary>
sealed class GCProHandler
{
    AdManager adManager = null!;
    GcProEventConfig? config;

    public void Init(AdManager adManager)
    {
        this.adManager = adManager;
        adManager.Proxy.DisablePlatformGcPro();
        adManager.AnalyticsEventLogged += ProcessAnalyticsEvent;
        adManager.Proxy.RemoteConfig.Updated += ReadRemoteConfig;
        // Updated only tells of later changes, so the values already there are read once here.
        ReadRemoteConfig();
    }

    public void TrackRevenue(AdInfo adInfo, string adFormat) => GcProProgress.TrackRevenue(adFormat, adInfo.Revenue);

    void ReadRemoteConfig() => config = adManager.Proxy.RemoteConfig.GcProEventConfig;

    void ProcessAnalyticsEvent(string name, string? argumentType, string? argumentValue, Dictionary<string, object?>? payload)
    {
        if (name == "Game_End") GameEndLogged();
    }

    void GameEndLogged()
    {
        // Raised before the check, so the game that just ended is included when IsDue is asked.
        GcProProgress.GamesCount++;
        if (!GcProProgress.IsDue(config)) return;
        adManager.Proxy.Analytics.SendEvent(
            new AnalyticsEvent { Name = AttributionEvents.GcPro, Categories = [EventCategories.Global], Payload = [] });
        GcProProgress.IsEventLogged = true;
    }
}

using KestRune.Analytics;
using KestRune.TechArt;
using Kestrune.Ads;
using Kestrune.Notices;
using Kestrune.Popups;

namespace KestRune;

/// <content>What the SDK reads from the remote configuration. A server's value that does not fit leaves the one before in force.</content>
public static partial class SDK
{
    static void ExpectValues()
    {
        // The ads' defaults allow an interstitial everywhere and load no video: a value that cannot be read must not bring them in.
        RemoteConfig.Expect<AdsConfig>(AdsConfig.Key);
        RemoteConfig.Expect<DpiOverridesConfig>(DpiOverridesConfig.RemoteConfigKey);
        RemoteConfig.Expect<PopupTriggerConfig>("popups");
        RemoteConfig.Expect<NoticeEntry[]>(NoticesConstants.RemoteConfigKey);
        RemoteConfig.Expect<GcProEventConfig[]>(GcProEventConfig.Key);
        RemoteConfig.Expect<Dictionary<string, int[]?>>("analytics_milestones");
        RemoteConfig.Expect<string[]>("appsflyer_event_allowlist");
        RemoteConfig.Expect<decimal[]>("ccrtcumulative_thresholds", AppsFlyerManager.FaultOf);
        RemoteConfig.Expect<float>("appsflyer_client_ad_revenue_threshold");
    }
}

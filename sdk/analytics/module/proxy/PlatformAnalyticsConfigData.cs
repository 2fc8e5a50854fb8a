/*
 * Looks each value up by its key in SDKCore.RemoteConfig and keeps none of them, passing explicit
 * defaults for the three times.
 */
using KestRune;

namespace Kestrune.Analytics;

/// <summary>The analytics values of remote configuration, read anew at each use.</summary>
public sealed class PlatformAnalyticsConfigData : IAnalyticsConfigData
{
    public string[]? AppsflyerEventAllowlist => Config.Get<string[]>("appsflyer_event_allowlist");

    public string? AppsflyerEventWhitelist => Config.GetString("appsflyer_event_whitelist");

    public int AnalyticsBatchingStartupDuration => Config.GetIntWithExplicitDefaultValue("analytics_batching_startup_duration", 20_000);

    /// <summary>
    /// By default 15 seconds, against 2 seconds during the first 20 seconds after the start.
    /// </summary>
    public int AnalyticsBatchingDelay => Config.GetIntWithExplicitDefaultValue("analytics_batching_delay", 15_000);

    public int AnalyticsBatchingDelayStartup => Config.GetIntWithExplicitDefaultValue("analytics_batching_delay_startup", 2000);

    /// <summary>
    /// MilestoneHelper keeps the first dictionary it gets, so a later change does not reach that
    /// helper.
    /// </summary>
    public Dictionary<string, int[]?>? AnalyticsMilestones => Config.Get<Dictionary<string, int[]?>>("analytics_milestones");

    static RemoteConfiguration Config => SDKCore.RemoteConfig;
}

using Kestrune.Analytics;

namespace KestRune.Analytics;

/// <summary>Which events of either pipeline may go to AppsFlyer, and under which name.</summary>
static class AppsFlyerEvents
{
    /// <summary>The names as the server wrote them; only those in lower case can match.</summary>
    public static HashSet<string> AllowedBy(IAnalyticsConfigData config) =>
        [.. config.AppsflyerEventAllowlist ?? (config.AppsflyerEventWhitelist is { Length: > 0 } names ? names.Split(',') : [])];

    public static string AdaptEventName(string eventName) =>
        eventName.Trim('_', ' ').Replace(' ', '_').Replace("'", "", StringComparison.Ordinal);
}

namespace Kestrune.Analytics;

/// <summary>What the server may decide about analytics. Times are in milliseconds.</summary>
public interface IAnalyticsConfigData
{
    string[]? AppsflyerEventAllowlist { get; }

    /// <summary>The older form of the allowlist: names with commas between them.</summary>
    string? AppsflyerEventWhitelist { get; }

    /// <summary>How long after the start events are sent with the shorter delay.</summary>
    int AnalyticsBatchingStartupDuration { get; }

    int AnalyticsBatchingDelay { get; }

    int AnalyticsBatchingDelayStartup { get; }

    /// <summary>The counts at which copies of an event are sent, by its name.</summary>
    Dictionary<string, int[]?>? AnalyticsMilestones { get; }
}

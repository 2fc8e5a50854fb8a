namespace Kestrune.Analytics;

/// <summary>Makes the default analytics module, for a game that does not make its own.</summary>
public static class SDKModule
{
    /// <summary>Each read makes a new module.</summary>
    public static IAnalytics Analytics => new AnalyticsBuilder(new PlatformAnalyticsProxy()).WithDefaults().Build();
}

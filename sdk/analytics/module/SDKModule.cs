namespace Kestrune.Analytics;

/// <summary>The analytics of a game that brings none of its own.</summary>
public static class SDKModule
{
    /// <summary>Each read makes a new module.</summary>
    public static IAnalytics Analytics => new AnalyticsBuilder(new PlatformAnalyticsProxy()).WithDefaults().Build();
}

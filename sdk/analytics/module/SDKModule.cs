namespace Kestrune.Analytics;

/// <summary>The analytics of a game that brings none of its own.</summary>
public static class SDKModule
{
    public static IAnalytics Analytics => new NoAnalytics();
}

namespace KestRune.Analytics;

/// <summary>Reports of what is worth knowing about a start of the game: its time, the device, where the install came from.</summary>
public static class AnalyticsExtensions
{
    public static void LogStart(this Analytics analytics)
    {
    }
}

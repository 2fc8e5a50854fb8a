namespace KestRune.Analytics;

/// <summary>Sends events to an analytics service.</summary>
public interface IAnalyticsTracker
{
    /// <param name="customTimestamp">When it happened, in UTC, if that was not just now.</param>
    void LogEvent(Event e, DateTime? customTimestamp);
}

namespace KestRune.Analytics;

/// <summary>Brings events to somebody who counts them.</summary>
public interface IAnalyticsTracker
{
    /// <param name="customTimestamp">When it happened, in UTC, if that was not just now.</param>
    void LogEvent(Event e, DateTime? customTimestamp);
}

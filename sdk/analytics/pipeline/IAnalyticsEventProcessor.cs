namespace KestRune.Analytics;

/// <summary>Sees every event before the trackers do.</summary>
public interface IAnalyticsEventProcessor
{
    /// <returns>The event that goes on.</returns>
    Event ProcessEvent(Event e);
}

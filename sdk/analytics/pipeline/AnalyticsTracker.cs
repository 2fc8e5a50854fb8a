namespace KestRune.Analytics;

/// <summary>A tracker that the pipeline starts before it gives it any event.</summary>
public abstract class AnalyticsTracker : IAnalyticsTracker
{
    public virtual void LogEvent(Event e, DateTime? customTimestamp) => LogEventImplementation(e, customTimestamp);

    public virtual void Init()
    {
    }

    protected abstract void LogEventImplementation(Event e, DateTime? customTimestamp);
}

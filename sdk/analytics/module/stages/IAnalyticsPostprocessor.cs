namespace Kestrune.Analytics;

/// <summary>Sees an event after the sinks, and may send others in answer.</summary>
public interface IAnalyticsPostprocessor
{
    void ProcessEvent(AnalyticsEvent analyticsEvent, IAnalytics analytics);
}

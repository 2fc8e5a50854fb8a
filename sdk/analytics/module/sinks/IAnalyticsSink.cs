namespace Kestrune.Analytics;

/// <summary>Sends events to an analytics service. It must not change an event, and has to copy what it keeps.</summary>
public interface IAnalyticsSink
{
    void Initialize();

    void SendEvent(AnalyticsEvent analyticsEvent);
}

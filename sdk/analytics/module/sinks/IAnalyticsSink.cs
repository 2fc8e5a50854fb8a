namespace Kestrune.Analytics;

/// <summary>Brings events to somebody who counts them. It changes no event, and copies what it keeps.</summary>
public interface IAnalyticsSink
{
    void Initialize();

    void SendEvent(AnalyticsEvent analyticsEvent);
}

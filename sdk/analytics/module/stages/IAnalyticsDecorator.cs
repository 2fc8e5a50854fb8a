namespace Kestrune.Analytics;

/// <summary>Adds to an event's data or payload before the sinks get it.</summary>
public interface IAnalyticsDecorator
{
    void DecorateEvent(AnalyticsEvent analyticsEvent);
}

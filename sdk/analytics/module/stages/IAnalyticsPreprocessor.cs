namespace Kestrune.Analytics;

/// <summary>Sees an event first, and may change anything of it, even its name and its sinks.</summary>
public interface IAnalyticsPreprocessor
{
    void ProcessEvent(AnalyticsEvent analyticsEvent);
}

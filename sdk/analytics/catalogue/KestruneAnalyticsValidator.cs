namespace Kestrune.Analytics;

/// <summary>Says whether the module would send an event. Unlike the core, it sets no limits.</summary>
public static class KestruneAnalyticsValidator
{
    public static bool ValidateEvent(AnalyticsEvent analyticsEvent) => true;
}

namespace Kestrune.Analytics.Events;

/// <summary>The category of the revenue events that matter only in the first hours of an install.</summary>
public static class AnalyticsCategory
{
    public const string TimeFramed = "TimeFramed";
}

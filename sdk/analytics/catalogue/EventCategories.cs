namespace Kestrune.Analytics;

/// <summary>The categories of the declared events. They decide which components an event passes.</summary>
public static class EventCategories
{
    /// <summary>All of the usual sinks are registered under this one, so an event without it reaches none of them.</summary>
    public const string Global = AnalyticsCategoryNames.Global;

    public const string CoreEvent = AnalyticsEvents.Constants.CoreEventCategory;
    public const string ccrtcumulative = "ccrtcumulative";
    public const string TimeFramed = Events.AnalyticsCategory.TimeFramed;
    public const string CustomClientRevenueThresholdReached = "CustomClientRevenueThresholdReached";
    public const string Ads = "Ads";
    public const string IAP = "IAP";
    public const string PushNotification = "PushNotification";
}

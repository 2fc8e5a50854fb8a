namespace KestRune.Analytics;

/// <summary>The names of the events by which advertisers learn what a player is worth.</summary>
public static class AttributionEvents
{
    public const string TrackingAllowed = "user_att_opt_in";
    public const string Purchase = "iap_purchase";
    public const string AdRevenue = "client_ad_revenue";
    public const string RevenueStep = Kestrune.Analytics.EventNames.CumulativeRevenueThresholdEvent;
    public const string RevenueThresholdReached = Kestrune.Analytics.EventNames.RevenueThresholdEvent;

    /// <summary>The player plays a lot, and is shown ads that pay well.</summary>
    public const string GcPro = "GC_pro";
}

namespace Kestrune.Analytics.Events;

/// <summary>What the player's ads have earned has passed another step.</summary>
[KestruneAnalyticsEvent(EventNames.CumulativeRevenueThresholdEvent, EventCategories.ccrtcumulative, EventCategories.TimeFramed)]
public sealed record CumulativeRevenueThresholdEvent(
    string? ad_platform, string? ad_source, string? ad_unit_name, string? ad_format, double value, string? currency, double revenue);

namespace Kestrune.Analytics.Events;

/// <summary>What the player's ads have earned has passed the single configured threshold.</summary>
[KestruneAnalyticsEvent(
    EventNames.RevenueThresholdEvent, EventCategories.CustomClientRevenueThresholdReached, EventCategories.TimeFramed)]
public sealed record RevenueThresholdEvent(decimal cumulative_revenue);

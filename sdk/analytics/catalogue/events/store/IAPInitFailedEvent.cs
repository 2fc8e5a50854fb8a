namespace Kestrune.Analytics;

/// <summary>The store could not be started.</summary>
[KestruneAnalyticsEvent(EventNames.IAPInitFailedEvent, EventCategories.IAP)]
public sealed record IAPInitFailedEvent(string? error, string? message);

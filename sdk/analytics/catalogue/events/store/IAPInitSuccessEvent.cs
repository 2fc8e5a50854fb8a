namespace Kestrune.Analytics;

/// <summary>The store is ready.</summary>
[KestruneAnalyticsEvent(EventNames.IAPInitSuccessEvent, EventCategories.IAP)]
public sealed record IAPInitSuccessEvent;

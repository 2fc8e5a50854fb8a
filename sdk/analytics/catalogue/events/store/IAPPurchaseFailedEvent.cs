namespace Kestrune.Analytics;

/// <summary>The store did not sell a product.</summary>
[KestruneAnalyticsEvent(EventNames.IAPPurchaseFailedEvent, EventCategories.IAP)]
public sealed record IAPPurchaseFailedEvent(string? store_product_id, string? reason);

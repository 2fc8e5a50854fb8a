namespace Kestrune.Analytics;

/// <summary>The store was asked to sell a product.</summary>
[KestruneAnalyticsEvent(EventNames.IAPMakePurchaseEvent, EventCategories.IAP)]
public sealed record IAPMakePurchaseEvent(string? krn_product_id, string? store_product_id, string? count);

namespace Kestrune.Analytics;

/// <summary>The store has handed over a purchase.</summary>
[KestruneAnalyticsEvent(EventNames.IAPProcessPurchaseEvent, EventCategories.IAP)]
public sealed record IAPProcessPurchaseEvent(string? store_product_id, string? transaction_id);

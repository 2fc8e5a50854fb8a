namespace Kestrune.Analytics;

/// <summary>A purchase that the player began came to nothing.</summary>
[KestruneAnalyticsEvent(EventNames.StoreProductPurchaseFailureEvent, EventCategories.IAP)]
public sealed record StoreProductPurchaseFailureEvent(string? argument_value, string? game_type, string? reason)
{
    public readonly string argument_type = "product_id";
    public readonly string screen_name = "IAP_Store";
}

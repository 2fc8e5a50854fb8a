/*
 * Adds a transaction_id to what StoreProductPurchaseStartedEvent carries, and keeps the same fixed
 * argument_type and screen_name as that event.
 */
namespace Kestrune.Analytics;

/// <summary>The player has bought a product.</summary>
[KestruneAnalyticsEvent(EventNames.StoreProductPurchaseSuccessEvent, EventCategories.IAP)]
public sealed record StoreProductPurchaseSuccessEvent(string? argument_value, string? game_type, string? transaction_id)
{
    public readonly string argument_type = "product_id";
    public readonly string screen_name = "IAP_Store";
}

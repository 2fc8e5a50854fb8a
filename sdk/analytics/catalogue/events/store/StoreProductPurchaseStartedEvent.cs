/*
 * Takes argument_value and game_type from the caller, while the fixed argument_type marks the
 * former as a product_id.
 */
namespace Kestrune.Analytics;

/// <summary>The player began a purchase.</summary>
[KestruneAnalyticsEvent(EventNames.StoreProductPurchaseStartedEvent, EventCategories.IAP)]
public sealed record StoreProductPurchaseStartedEvent(string? argument_value, string? game_type)
{
    public readonly string argument_type = "product_id";
    public readonly string screen_name = "IAP_Store";
}

namespace KestRune.LiveOps;

/// <summary>A payment that still knows its item, so that the chests in it can be reported too.</summary>
public sealed class ShopItemPaymentSuccessTrigger : PaymentSuccessTrigger
{
    public ShopItemPaymentSuccessTrigger(string section, ShopItem shopItem, string? transactionId = null, uint? catalogProductId = null)
        : base(shopItem.CurrentPrice?.Currency ?? 0, section, transactionId)
    {
        ShopItem = shopItem;
        if (catalogProductId is { } id) SetCatalogProductId(id);
    }

    public ShopItem ShopItem { get; }
}

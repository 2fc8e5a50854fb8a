using Engine;
using KestRune;
using KestRune.IAP;
using KestRune.LiveOps;
using Kestrune.Logging;
using Platform;

namespace Blackjack;

/// <summary>Sells what the live-ops server offers this player, and tells that server of each payment.</summary>
public sealed class LiveOpsInApps : InApps3
{
    public const string PaymentParamsPrefsKey = "KRN_InApps2_PaymentParams";

    static readonly TimeSpan LongestWaitForTokens = TimeSpan.FromSeconds(7);

    readonly BlackjackLiveOps liveOps;

    // An item's token is good for one purchase, and a purchase can end after the shop has been loaded.
    int purchasesEnded;
    int purchasesKnownToShop;

    public LiveOpsInApps(BlackjackLiveOps liveOps)
    {
        this.liveOps = liveOps;
        SuccessfulPurchase += (_, _) => liveOps.Trigger("payment_success", PaymentParams);
        SuccessfulPurchase += (_, _) => purchasesEnded++;
    }

    /// <summary>Takes the place of <see cref="BaseInApps.FailedPurchase"/> when the game server did not answer.</summary>
    public event Action<StoreProduct?>? FailedPurchaseByInternetConnection;

    public Shop? Shop => liveOps.Shop;

    /// <summary>The price and the section of the latest attempt; it may be completed in another run.</summary>
    static Dictionary<string, object?> PaymentParams
    {
        get => StoredSettingsEx.GetObject<Dictionary<string, object?>?>(PaymentParamsPrefsKey, null) ?? [];
        set => StoredSettingsEx.SetObject(PaymentParamsPrefsKey, value);
    }

    public override Task FetchCatalog() => FetchAlone(async () =>
    {
        Log.Info("[RORIDU][IAP] LiveOpsInApps.FetchCatalog()");
        Catalog = null;
        await LoadProductsConfig();
        if (ProductsConfig == null)
        {
            Log.Error("[RORIDU][IAP] ProductsConfig is not loaded");
            return false;
        }

        if (await LoadShop() is not { RequestWasSuccessful: true, Shop: { } shop })
        {
            Log.Error("[RORIDU][IAP] LiveOps Shop is not loaded");
            return false;
        }

        await InitializeEnginePurchasing(shop.StoreProductIds);
        NameProducts(shop);
        Log.Info(IsAvailable ? "[RORIDU][IAP] Catalog is fetched successfully" : "[RORIDU][IAP] Catalog is not fetched");
        return true;
    });

    /// <summary>Whether the store sells the item at the price that holds now.</summary>
    public bool Sells(ShopItem item) =>
        item.CurrentPrice?.StoreProductId is { } id && Catalog?.Products.Exists(product => product.StoreId == id) == true;

    public async void MakePurchase(Product product, ShopItem shopItem, string section)
    {
        if (purchasesKnownToShop != purchasesEnded) await Waits.FirstOf(LoadShop(), RunningGame.Current.Clock.Delay(LongestWaitForTokens));
        PaymentParams = new() { ["price"] = shopItem.CurrentPrice?.Currency ?? 0, ["section"] = section };
        MakePurchase(product, shopItem.CurrentPrice?.StoreProductId, LatestTokenOf(shopItem), Shop?.ConfigRef);
    }

    public void FailPurchase(StoreProduct? storeProduct)
    {
        Log.Info("[RORIDU][IAP] Purchase failed. Reason: unstable or lost internet connection");
        FailedPurchaseByInternetConnection?.SafeInvoke(storeProduct);
        Safely(() => AnalyticsDelegate.PurchaseFailure(CurrentProduct(storeProduct), PurchaseFailureReason.Unknown));
    }

    protected override void FailUnansweredPurchase() => FailPurchase(storeProduct: null);

    protected override void ReportAttempt(Product product, string? storeProductId, string count) =>
        SDK.Analytics.LogEvent("IAP_Make_Purchase", new()
        {
            ["krn_product_id"] = product.Id,
            ["store_product_id"] = storeProductId,
            ["count"] = count,
        });

    static (string?, string?, SaleType, long?) TermsOf(ShopItem item) =>
        (item.ProductId, item.CurrentPrice?.StoreProductId, item.SaleType, item.Sale?.Percents);

    async Task<ShopResult> LoadShop()
    {
        var known = purchasesEnded;
        var result = await liveOps.LoadShopAsync();
        if (result.RequestWasSuccessful) purchasesKnownToShop = known;
        return result;
    }

    /// <summary>The item may be from an earlier load of the shop. Only the same terms will do, since the player has seen those.</summary>
    string? LatestTokenOf(ShopItem shown) =>
        (Shop?.Sections.Values.SelectMany(static section => section.Items).FirstOrDefault(item => TermsOf(item) == TermsOf(shown)) ?? shown)
        .IntentJWT;

    /// <summary>The store knows only its own ids. A price that does not hold now, such as that before a sale, gets no name.</summary>
    void NameProducts(Shop shop)
    {
        var items = shop.Sections.Values.SelectMany(static section => section.Items).ToList();
        foreach (var product in Catalog?.Products ?? [])
        {
            product.Id = items.Find(item => item.CurrentPrice?.StoreProductId == product.StoreId)?.ProductId;
        }
    }
}

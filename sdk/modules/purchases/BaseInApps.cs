using KestRune.Rewards;
using Platform;

namespace KestRune.IAP;

/// <summary>Sells things for real money. Every attempt ends in one success or one failure.</summary>
public abstract class BaseInApps
{
    /// <summary>The list is always null: what was bought comes through the rewards manager, with the store's transaction id.</summary>
    public event Action<StoreProduct?, List<Reward>?>? SuccessfulPurchase;

    public Action<StoreProduct?, PurchaseFailureReason>? FailedPurchase { get; set; }

    /// <summary>Raised when a fetch of the catalogue has ended.</summary>
    public Action? CatalogUpdated { get; set; }

    /// <summary>What can be bought; null until the store has opened.</summary>
    public CatalogResponse? Catalog { get; protected set; }

    public IInAppsAnalyticsDelegate AnalyticsDelegate { get; set; } = new InAppsAnalyticsDelegate();

    /// <summary>Something is paid for and not yet handed over.</summary>
    public bool IsTransactionInProgress { get; protected set; }

    /// <summary>The level of the game server's API that this module needs.</summary>
    public virtual int RequiredApiLevel => 4;

    /// <summary>There is something to buy, and a store to buy it in.</summary>
    public virtual bool IsAvailable => false;

    public abstract void Init();

    public abstract bool StoreProductIdsAvailable(IEnumerable<string> storeProductIds);

    public abstract Task FetchCatalog();

    public void MakePurchase(Product product) => MakePurchase(product, product.StoreId);

    public abstract void MakePurchase(Product product, string? storeProductId);

    /// <summary>Buys on the terms of an offer that the live-ops server has signed.</summary>
    public abstract void MakePurchase(Product product, string? storeProductId, string? intentJWT, string? configRef);

    /// <summary>The store's price; null for what the store does not sell.</summary>
    public abstract ProductMetadata? GetProductMetadata(Product product);

    public abstract Product? GetProduct(string? id);

    public abstract Task<bool> RestorePurchases();

    /// <summary>A listener that fails does not stop the others.</summary>
    protected void RaiseSuccessfulPurchase(StoreProduct storeProduct) => SuccessfulPurchase?.SafeInvoke(storeProduct, null);

    protected static void Safely(Action step) => step.SafeInvoke();
}

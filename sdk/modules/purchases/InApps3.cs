/*
 * Fetches the catalogue from the game server, opens the store with the ids in it, and offers in
 * Catalog only what the store can sell. Init starts the first fetch. FetchCatalog runs through
 * FetchAlone, fills FullCatalog and then waits in InitializeEnginePurchasing until OnInitialized
 * or OnInitializeFailed completes the opening. OnInitialized also sets storeController, which
 * purchases need in order to start, be confirmed or be refunded.
 */
using Engine;
using KestRune.GameServer;
using Kestrune.Analytics;
using Kestrune.Logging;
using Platform;

namespace KestRune.IAP;

/// <summary>
/// Sells the game server's products through the store. This file opens the store; InApps3.Intents.cs begins a purchase, and
/// InApps3.Completion.cs ends it.
/// </summary>
public partial class InApps3(IEnginePurchasing? enginePurchasing = null) : BaseInApps, IStoreListener
{
    readonly IEnginePurchasing enginePurchasing = enginePurchasing ?? new DefaultEnginePurchasing();
    readonly List<string> allStoreProductIds = [];
    StoreController? storeController;
    /// <summary>
    /// Replaced at each opening, so IsAvailable turns false until the store has answered again,
    /// even if an earlier opening succeeded.
    /// </summary>
    Completion<bool>? initialized;
    Completion fetchEnded = new();

    /// <summary>
    /// Ads count as products here: a catalogue of ads alone is available once the store has opened.
    /// </summary>
    public override bool IsAvailable => Catalog is { Products.Count: > 0 } && initialized is { IsCompleted: true, Task.Result: true };

    protected IAnalytics? Analytics { get; private set; }

    /// <summary>The last catalogue, with what the store does not sell still in it.</summary>
    protected CatalogResponse FullCatalog { get; set; } = new();

    protected ProductsConfig? ProductsConfig { get; private set; }

    protected bool FetchingCatalog { get; private set; }

    static RunningGame Game => RunningGame.Current;

    public override void Init()
    {
        Log.Info("[RORIDU][IAP] Init");
        Analytics = SDKCore.GetModule<IAnalytics>();
        FetchFirstCatalog().Forget();
    }

    public override Task FetchCatalog()
    {
        Log.Info("[RORIDU][IAP] FetchCatalog");
        return FetchAlone(async () =>
        {
            var response = await SDKCore.GameServer.Call<CatalogRequest, CatalogResponse>("/payments/catalog", new CatalogRequest());
            // A refused fetch keeps the old catalogue and the open store, yet returns true, so
            // CatalogUpdated still tells listeners that the wait is over.
            if (!response.IsSuccessful) return true;
            FullCatalog = response.Data;
            await InitializeEnginePurchasing();
            return true;
        });
    }

    /// <summary>
    /// False for any id before the store has opened; true for an empty list.
    /// </summary>
    public override bool StoreProductIdsAvailable(IEnumerable<string> storeProductIds) => storeProductIds.All(StoreSells);

    public override ProductMetadata? GetProductMetadata(Product product) =>
        product.IsPurchase ? storeController?.ProductWithId(product.StoreId)?.Metadata : null;

    public override Product? GetProduct(string? id)
    {
        // Searches the config that LoadProductsConfig fills, not Catalog, so nothing is found
        // before that has run.
        var product = ProductsConfig?.Products.Find(each => each.Id == id);
        if (product == null) Log.Error($"[RORIDU][IAP] Failed to find product with id \"{id}\"");
        return product;
    }

    /// <summary>This store brings open purchases back by itself.</summary>
    public override Task<bool> RestorePurchases()
    {
        Log.Info("[RORIDU][IAP] Purchase restore started");
        return Task.FromResult(true);
    }

    public virtual void OnInitialized(StoreController controller)
    {
        Safely(() => Analytics?.SendIAPInitSuccessEvent());
        Log.Info("[RORIDU][IAP] The store is initialized");
        // Must be set before the loop, because StoreSells asks this controller.
        storeController = controller;
        Catalog = new CatalogResponse { Name = FullCatalog.Name };
        foreach (var product in FullCatalog.Products)
        {
            if (product.IsAd || (product.IsPurchase && StoreSells(product.StoreId))) Catalog.Products.Add(product);
            else Log.Info($"[RORIDU][IAP] Store product \"{product.StoreId}\" is not available for purchase");
        }

        // Comes last, so that whoever awaits the opening finds Catalog already filled.
        initialized?.Complete(true);
    }

    public virtual void OnInitializeFailed(InitializationFailureReason reason) => OnInitializeFailed(reason, null);

    public virtual void OnInitializeFailed(InitializationFailureReason reason, string? message)
    {
        Safely(() => Analytics?.SendIAPInitFailedEvent(reason.ToString(), message));
        Log.Info($"[RORIDU][IAP] The store failed to initialize: {reason} {message}");
        // Catalog keeps its earlier products, but IsAvailable is false because this opening ended
        // with false.
        initialized?.Complete(false);
    }

    /// <summary>Without a catalogue the store stays shut, and with it a purchase that was paid for in an earlier run.</summary>
    async Task FetchFirstCatalog()
    {
        await FetchCatalog();
        if (IsAvailable) return;
        await Game.Clock.Delay(TimeSpan.FromSeconds(10));
        // Asked again because another caller may have fetched the catalogue during the ten
        // seconds.
        if (!IsAvailable) await FetchCatalog();
    }

    /// <summary>Runs one fetch at a time. A caller who comes meanwhile only waits for its end.</summary>
    /// <param name="fetch">Returns whether <see cref="BaseInApps.CatalogUpdated"/> is to be raised.</param>
    protected async Task FetchAlone(Func<Task<bool>> fetch)
    {
        if (FetchingCatalog)
        {
            await fetchEnded.Task;
            return;
        }

        // Flag and completion change together before the first await, so a caller who comes during
        // the fetch waits for this one and not for the one before.
        bool updated;
        (FetchingCatalog, fetchEnded) = (true, new Completion());
        try
        {
            updated = await fetch();
        }
        finally
        {
            // Runs also when the fetch throws, or later callers would wait forever. The flag falls
            // before the waiters wake, so that they can start a fetch of their own. The exception
            // then goes on to the caller, and CatalogUpdated is not raised.
            FetchingCatalog = false;
            fetchEnded.Complete();
        }

        if (updated) CatalogUpdated?.Invoke();
    }

    /// <exception cref="InvalidOperationException">The server names no products; those from before stay.</exception>
    protected async Task LoadProductsConfig()
    {
        var server = SDKCore.GameServer;
        var url = (server.LastInitResponse ?? await server.InitCallTask).ConfigUrl("products")
            ?? throw new InvalidOperationException("There is nothing to sell: the server needs a config named \"products\".");
        var path = await FileDownloader.Instance.DownloadServedFile(url);
        // Without a downloaded file the config becomes null, and GetProduct finds nothing until a
        // later load succeeds.
        ProductsConfig = path == null ? null : JSON.DeserializeFromFile<ProductsConfig?>(path, null);
        if (path != null && ProductsConfig == null) FileDownloader.Instance.Discard(path);
    }

    protected Task<bool> InitializeEnginePurchasing(IEnumerable<string> storeProductIds)
    {
        // The type must be set: the store is only given ids of purchases, and OnInitialized drops
        // what is neither ad nor purchase.
        FullCatalog = new() { Products = [.. storeProductIds.Select(id => new Product { Type = Product.TypePurchase, StoreId = id })] };
        return InitializeEnginePurchasing();
    }

    protected Task<bool> InitializeEnginePurchasing()
    {
        Log.Info("[RORIDU][IAP] Initializing the store");
        // Set before the store is called, so that even an immediate answer finds it. The local
        // keeps this opening's task when a later one replaces the field.
        var opening = initialized = new Completion<bool>();

        // Ids are only ever added: a purchase of something that has left the catalogue may still be open.
        var wanted = FullCatalog.Products.Where(product => product.IsPurchase).Select(product => product.StoreId).OfType<string>();
        // With a and b known and b and c wanted, only c is added. The inner list is built first
        // because Except reads the very list that is being extended.
        allStoreProductIds.AddRange([.. wanted.Except(allStoreProductIds)]);
        Log.Logger.Info?.Log($"[RORIDU][IAP] Product list: ({string.Join(", ", allStoreProductIds.Select(id => $"\"{id}\""))})");
        enginePurchasing.Initialize(this, [.. allStoreProductIds]);
        return opening.Task;
    }

    bool StoreSells(string? storeProductId) => storeController?.ProductWithId(storeProductId) is { AvailableToPurchase: true };
}

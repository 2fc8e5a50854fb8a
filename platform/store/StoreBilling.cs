using Engine;

namespace Platform;

/// <summary>Stands in for a store that takes money. It takes none, and the player chooses how each purchase ends.</summary>
public static class StoreBilling
{
    public static readonly Answer<StoreChoice?> ChosenAnswer =
        new("store_answer", "ends every purchase with Buy, Cancel, Decline, Pending or Silence; the player is asked", () => null);

    public static readonly Answer<InitializationFailureReason?> Failure =
        new("store_failure", "keeps the store shut: PurchasingUnavailable, NoProductsAvailable or AppNotKnown; it opens", () => null);

    static readonly PerGame<StoreLedger> ledger = new(() => new StoreLedger());

    /// <summary>The purchases that the game has not confirmed yet.</summary>
    public static IReadOnlyList<OpenPurchase> OpenPurchases => ledger.Value.All;

    /// <summary>Answers on a later frame, and then hands over whatever was paid for and never confirmed.</summary>
    public static async void Initialize(IStoreListener listener, IReadOnlyList<string> consumableIds)
    {
        await RunningGame.Current.Clock.NextFrame();
        var products = StorePriceList.Packaged.Products(consumableIds);
        var noneKnown = products.All(product => !product.AvailableToPurchase);
        if ((Failure.Value ?? (noneKnown ? InitializationFailureReason.NoProductsAvailable : null)) is { } failure)
        {
            listener.OnInitializeFailed(failure);
            return;
        }

        var controller = new StoreController(listener, products, ledger.Value);
        listener.OnInitialized(controller);
        controller.DeliverPaidPurchases();
    }
}

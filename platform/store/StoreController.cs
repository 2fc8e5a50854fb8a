using Engine;

namespace Platform;

/// <summary>The open store, with the products that the game asked for.</summary>
public sealed class StoreController
{
    readonly IStoreListener listener;
    readonly Dictionary<string, StoreProduct> products;
    readonly StoreLedger ledger;

    internal StoreController(IStoreListener listener, IEnumerable<StoreProduct> products, StoreLedger ledger)
    {
        this.listener = listener;
        this.products = products.ToDictionary(product => product.Id);
        this.ledger = ledger;
    }

    /// <summary>The store's dialog is up, and the player may take as long as they like.</summary>
    public bool IsAskingPlayer => RunningGame.Current.Scenes.FindFirst<StoreWindow>().Exists();

    public StoreProduct? ProductWithId(string? id) => id == null ? null : products.GetValueOrDefault(id);

    /// <summary>The listener hears on a later frame what came of it.</summary>
    public async void InitiatePurchase(string id)
    {
        await RunningGame.Current.Clock.NextFrame();
        var product = ProductWithId(id) ?? new StoreProduct(id, Metadata: null);
        if (product.Metadata == null) listener.OnPurchaseFailed(product, PurchaseFailureReason.ProductUnavailable);
        else if (IsAskingPlayer || ledger.Holds(id)) listener.OnPurchaseFailed(product, PurchaseFailureReason.ExistingPurchasePending);
        else if (StoreBilling.ChosenAnswer.Value is { } choice) End(product, choice);
        else StoreWindow.Open(product.Metadata, choice => End(product, choice));
    }

    /// <summary>The player has got what they paid for; the store will not bring it up again.</summary>
    public void ConfirmPendingPurchase(StoreProduct product) => ledger.Close(product.TransactionId, "confirmed");

    /// <summary>The player cannot have what they paid for, and gets the money back.</summary>
    public void RefundPendingPurchase(StoreProduct product) => ledger.Close(product.TransactionId, "refunded");

    internal void DeliverPaidPurchases()
    {
        foreach (var purchase in ledger.All.Where(purchase => purchase.Paid).ToList()) Deliver(purchase);
    }

    void End(StoreProduct product, StoreChoice choice)
    {
        switch (choice)
        {
            case StoreChoice.Buy:
                Deliver(ledger.Open(product.Id, paid: true));
                break;
            case StoreChoice.Pending:
                ledger.Open(product.Id, paid: false);
                listener.OnPurchaseFailed(product, PurchaseFailureReason.ExistingPurchasePending);
                break;
            case StoreChoice.Cancel:
                listener.OnPurchaseFailed(product, PurchaseFailureReason.UserCancelled);
                break;
            case StoreChoice.Decline:
                listener.OnPurchaseFailed(product, PurchaseFailureReason.PaymentDeclined);
                break;
        }
    }

    // What was bought may have left the game's catalogue since.
    void Deliver(OpenPurchase purchase)
    {
        var product = new StoreProduct(purchase.ProductId, ProductWithId(purchase.ProductId)?.Metadata)
        {
            TransactionId = purchase.TransactionId,
        };
        if (listener.ProcessPurchase(product) == PurchaseProcessingResult.Complete) ConfirmPendingPurchase(product);
    }
}

/*
 * Keeps the unconfirmed purchases in a list that mirrors one JSON setting. The list is filled from
 * the setting when the ledger is created, and Open and Close write it back whole after each
 * change.
 */
using Engine;
using Newtonsoft.Json;

namespace Platform;

/// <summary>The store's own record of open purchases, which outlasts the game however it ends.</summary>
sealed class StoreLedger
{
    const string Setting = "Store.OpenPurchases";

    // A payment that was pending has gone through by the next start.
    readonly List<OpenPurchase> all = [.. Stored().Select(purchase => purchase with { Paid = true })];

    public IReadOnlyList<OpenPurchase> All => all;

    static RunningGame Game => RunningGame.Current;

    public bool Holds(string productId) => all.Exists(purchase => purchase.ProductId == productId);

    public OpenPurchase Open(string productId, bool paid)
    {
        // Every purchase gets a fresh transaction id, by which Close finds it, since the product
        // id alone does not name one purchase.
        var purchase = new OpenPurchase(productId, $"test-{Game.Chance.Guid():N}", paid);
        all.Add(purchase);
        Save();
        return purchase;
    }

    public void Close(string? transactionId, string how)
    {
        // An id that is unknown, or was closed before, leaves the setting and the journal
        // untouched.
        if (all.RemoveAll(purchase => purchase.TransactionId == transactionId) == 0) return;
        Save();
        Game.Journal.Info($"Store: purchase {transactionId} {how}.");
    }

    static IEnumerable<OpenPurchase> Stored()
    {
        try
        {
            var stored = JsonConvert.DeserializeObject<List<OpenPurchase>>(Game.Settings.GetText(Setting)) ?? [];
            return stored.Where(purchase => purchase is { ProductId: not null, TransactionId: not null });
        }
        catch (JsonException error)
        {
            Game.Journal.Error($"The store's open purchases cannot be read: {error.Message}");
            // Unreadable text counts as no purchases, and the next Save overwrites it.
            return [];
        }
    }

    void Save()
    {
        Game.Settings.SetText(Setting, JsonConvert.SerializeObject(all));
        Game.SaveNow();
    }
}

/*
 * Takes a purchase through two steps. An intent, either built here for a standard product or read
 * from a signed token, is first accepted, which marks it open and stores it as unpaid. Verify
 * later trades the unpaid intent for rewards, which carry the store's transaction id. That id lets
 * a repeated call get its rewards again without a second grant. The state lives in the player's
 * Purchases and Rewards, and is saved before the answer to an acceptance or a verification is
 * built.
 */
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Agrees to a purchase before the store takes the money, and grants what was bought afterwards, once.</summary>
public sealed class Payments
{
    public const long InvalidIntent = 4101;
    public const long NoIntent = 4102;
    public const long DuplicateIntent = 4103;

    const int LongestTransactionId = 128;
    const int MostRewards = 500;

    readonly Dictionary<long, JToken> products =
        Published.Json<JObject>("configs/products.json")["products"]!.ToDictionary(product => (long)product["id"]!);

    // What can be bought without an offer of the live-ops server.
    readonly JObject standard = Published.Json<JObject>("payments/catalog.json");
    readonly Players players;
    readonly Rewards rewards;
    readonly IntentSigner intents;

    internal Payments(Endpoints endpoints, Players players, Rewards rewards, IntentSigner intents)
    {
        this.players = players;
        this.rewards = rewards;
        this.intents = intents;
        endpoints.PostAsPlayer("/api/v4/payments/catalog", (_, _, _) => Catalog());
        endpoints.PostAsPlayer("/api/v4/payments/intent", (_, body, player) => Accept(player, PlainIntent(player, body)));
        endpoints.PostAsPlayer("/api/v4/payments/signed_intent", (_, body, player) => Accept(player, SignedIntent(player, body)));
        endpoints.PostAsPlayer("/api/v4/payments/revoke", (_, _, player) => Revoke(player));
        endpoints.PostAsPlayer("/api/v4/payments/verify", (_, body, player) => Verify(player, body));
    }

    IEnumerable<long> StandardIds => standard["product_ids"]!.Values<long>();

    static (long, string?) Asked(JObject body) => ((long?)body["product_id"] ?? 0, (string?)body["store_product_id"]);

    ServerAnswer Catalog() => ServerAnswer.Json(new { name = standard["name"], products = StandardIds.Select(id => products[id]) });

    /// <summary>
    /// The check against StandardIds comes before the lookup in products, which would throw for an
    /// unknown id. A null result makes Accept refuse.
    /// </summary>
    Intent? PlainIntent(Player player, JObject body) =>
        Asked(body) is (var id, { } storeId) && StandardIds.Contains(id) && (string?)products[id]["store_id"] == storeId
            ? new Intent(player.InstallId, id, storeId, player.Purchases.NextNumberOf(id))
            : null;

    /// <summary>
    /// The number makes a token good for one purchase: with none bought, number 1 matches, but once
    /// Grant has set Bought to 1 the next number is 2 and the same token fails. The products check
    /// is needed because Grant looks the product up without one.
    /// </summary>
    Intent? SignedIntent(Player player, JObject body) =>
        intents.Read((string?)body["intent_jwt"]) is { } intent
        && intent.InstallId == player.InstallId
        && (intent.ProductId, intent.StoreProductId) == Asked(body)
        && intent.Number == player.Purchases.NextNumberOf(intent.ProductId)
        && products.ContainsKey(intent.ProductId)
            ? intent
            : null;

    ServerAnswer Accept(Player player, Intent? intent)
    {
        if (intent == null) return ServerAnswer.Refusal(InvalidIntent, "This is not on offer for this player");
        if (player.Purchases.Open != null) return ServerAnswer.Refusal(DuplicateIntent, "Another purchase is under way");
        player.Purchases.Open = intent.StoreProductId;
        // Kept by the store's product because Verify is told only that and the transaction. A
        // newer intent for the same store product replaces the older one, so the terms accepted
        // last are the ones granted.
        player.Purchases.Unpaid[intent.StoreProductId] = intent;
        return Saved(new { });
    }

    // Revokes whichever purchase is open: after a kill in mid-purchase, the game names the one that it tries next instead.
    ServerAnswer Revoke(Player player)
    {
        // Only the block on other purchases is lifted. The intent stays in Unpaid, so Verify can
        // still grant it, and nothing is saved because Open is not part of the saved data.
        player.Purchases.Open = null;
        return ServerAnswer.Json(new { });
    }

    ServerAnswer Verify(Player player, JObject body)
    {
        if ((string?)body["transaction_id"] is not { Length: > 0 and <= LongestTransactionId } transaction)
        {
            return ServerAnswer.Refusal(NoIntent, "A purchase needs a transaction_id");
        }

        // A game that never saw the answer asks again, and is told the same.
        if (!player.Rewards.Exists(reward => reward.TransactionId == transaction))
        {
            // Removing the intent is what spends it: another transaction for this store product
            // needs a new acceptance first.
            if (!player.Purchases.Unpaid.Remove((string?)body["store_product_id"] ?? "", out var intent))
            {
                return ServerAnswer.Refusal(NoIntent, "Nobody agreed to this purchase");
            }

            Grant(player, intent, transaction);
        }

        // No money ever changes hands here.
        return Saved(new { rewards = player.Rewards.Where(reward => reward.TransactionId == transaction), sandbox = true });
    }

    void Grant(Player player, Intent intent, string transaction)
    {
        var purchases = player.Purchases;
        // Has to happen with the grant, since this count is what NextNumberOf builds on and what
        // outdates tokens already used.
        purchases.Bought[intent.ProductId] = purchases.NextNumberOf(intent.ProductId);
        // The payment may belong to an earlier, revoked purchase while another is open, and that
        // other one must stay open.
        if (purchases.Open == intent.StoreProductId) purchases.Open = null;

        // Stays null unless the intent has percents, and is passed on for coins only; other
        // rewards are granted without it.
        var sale = intent.Percents == null ? null : new Dictionary<string, object?>
        {
            ["percents"] = intent.Percents,
            ["items_rounding_type"] = intent.Rounding,
        };
        foreach (var reward in products[intent.ProductId]["rewards"]!.ToObject<Reward[]>()!)
        {
            rewards.Add(player, reward, "purchase", transaction, reward.Type == "coins" ? sale : null);
        }

        // Only entries before the last 500 may go, and of those only consumed ones: with 503
        // rewards, at most the first three are dropped. Unconsumed rewards stay, so the list can
        // exceed the limit. The set is built before RemoveAll starts, so the query does not read a
        // list that is being changed.
        var forgotten = player.Rewards.SkipLast(MostRewards).Where(reward => reward.Status == RewardStatus.Consumed).ToHashSet();
        player.Rewards.RemoveAll(forgotten.Contains);
    }

    ServerAnswer Saved(object answer)
    {
        players.Save();
        return ServerAnswer.Json(answer);
    }
}

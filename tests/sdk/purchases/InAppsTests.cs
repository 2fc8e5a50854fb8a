/*
 * Plays purchases through InApps3 against a simulated store and game server, and checks that each
 * attempt ends in a single outcome. The constructor brings up server, rewards and shop and
 * collects outcomes as text; Cause then arranges a fault before MakePurchase, and game.Run lets
 * the time pass in which answers, retries and timeouts happen. Afterwards the tests compare the
 * outcomes with what the store and the server still hold open.
 */
using Backend;
using Engine;
using KestRune;
using KestRune.IAP;
using Platform;
using Tests.Sdk.Server;
using Xunit;

namespace Tests.Sdk.Purchases;

public sealed class InAppsTests : IDisposable
{
    const string Intent = "/intent";
    const string Verify = "/verify";

    readonly OnlineGame game = new();
    readonly List<string> outcomes = [];
    readonly InApps3 inApps = new();

    /// <summary>
    /// The listeners are attached before Init, so an outcome reported during start-up would be
    /// counted too. The second of running at the end brings the catalog and registers the player,
    /// and the tests use both without waiting again.
    /// </summary>
    public InAppsTests()
    {
        SDK.SetModule<Kestrune.Analytics.IAnalytics>(new SentEvents());
        SDK.GameServer.Init();
        SDK.Rewards.Init();
        inApps.SuccessfulPurchase += (_, _) => outcomes.Add("bought");
        inApps.FailedPurchase = (_, reason) => outcomes.Add($"{reason}");
        inApps.Init();
        game.Run(seconds: 1);
    }

    Player Player => game.Server.Players.All[0];

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The last number is how many purchases the store still holds open. One stays open while
    /// payment is pending or no usable verdict has come, so that it can be verified later; a
    /// verdict of no closes it.
    /// </summary>
    [Theory]
    [InlineData(StoreChoice.Buy, "", "bought", 0)]
    [InlineData(StoreChoice.Cancel, "", "UserCancelled", 0)]
    [InlineData(StoreChoice.Decline, "", "PaymentDeclined", 0)]
    [InlineData(StoreChoice.Pending, "", "ExistingPurchasePending", 1)]
    [InlineData(StoreChoice.Silence, "", "Unknown", 0)]
    [InlineData(StoreChoice.Cancel, "revoke is lost", "UserCancelled", 0)]
    [InlineData(StoreChoice.Buy, "intent fails", "Unknown", 0)]
    [InlineData(StoreChoice.Buy, "intent is not answered", "Unknown", 0)]
    [InlineData(StoreChoice.Buy, "another intent is open", "Unknown", 0)]
    [InlineData(StoreChoice.Buy, "store has shut", "PurchasingUnavailable", 0)]
    [InlineData(StoreChoice.Buy, "id is no number", "ProductUnavailable", 0)]
    [InlineData(StoreChoice.Buy, "listener throws", "bought", 0)]
    [InlineData(StoreChoice.Buy, "verdict is lost once", "bought", 0)]
    [InlineData(StoreChoice.Buy, "verdict never comes", "ExistingPurchasePending", 1)]
    [InlineData(StoreChoice.Buy, "verdict is no", "SignatureInvalid", 0)]
    [InlineData(StoreChoice.Buy, "verdict is refused", "ExistingPurchasePending", 1)]
    [InlineData(StoreChoice.Buy, "verdict numbers no reward", "ExistingPurchasePending", 1)]
    public void An_attempt_has_one_end_whatever_store_and_server_do(StoreChoice choice, string trouble, string end, int leftOpen)
    {
        StoreBilling.ChosenAnswer.Value = choice;
        var product = inApps.Catalog!.Products.First(each => each.Id == "101");
        // The fault must be in place before the purchase starts. One of them changes the id of
        // this very product, which belongs to the catalog.
        Cause(trouble, product);
        inApps.MakePurchase(product);
        // Long enough for the slowest case to end: a store or server that stays silent must have
        // been given up by then.
        game.Run(seconds: 70);

        Assert.Equal([end], outcomes);
        Assert.Equal(leftOpen, StoreBilling.OpenPurchases.Count);
        // When the first verdict is lost, verification is repeated, and the count of 1 proves that
        // the repetition granted no second reward.
        Assert.Equal(end == "bought" ? 1 : 0, Player.Rewards.Count);
        Assert.False(inApps.IsTransactionInProgress);
        // Whatever ends an attempt before verification must also clear the intent on the server,
        // even one left open for another product. The verdict cases are left out because there the
        // purchase may still be waiting for its answer.
        if (!trouble.StartsWith("verdict", StringComparison.Ordinal)) Assert.Null(Player.Purchases.Open);
    }

    [Fact]
    public void Two_fetches_at_once_ask_the_server_once_and_hand_over_what_was_left_open()
    {
        StoreBilling.ChosenAnswer.Value = StoreChoice.Buy;
        // The product may be null here, since just the case with the unreadable id touches it.
        Cause("verdict never comes", null!);
        inApps.MakePurchase(inApps.Catalog!.Products[0]);
        game.Run(seconds: 10);

        var updates = 0;
        inApps.CatalogUpdated = () => updates++;
        // Forgets the requests of the start and of the purchase, so that the comparison below sees
        // those of the two fetches alone.
        game.Requests.Clear();
        Task[] fetches = [inApps.FetchCatalog(), inApps.FetchCatalog()];
        game.Run(seconds: 1);

        Assert.All(fetches, fetch => Assert.True(fetch.IsCompletedSuccessfully));
        Assert.Equal(1, updates);
        // One catalog request serves both fetches. The single verification belongs to the purchase
        // left open above, and it now succeeds because the three prepared faults are used up.
        Assert.Equal(["/payments/catalog", "/payments/verify"], game.Requests.Select(request => request.Endpoint));
        Assert.Equal("bought", outcomes[^1]);
        Assert.Empty(StoreBilling.OpenPurchases);
    }

    /// <summary>
    /// A region whose currency the store does not sell in pays in dollars but keeps its own way of
    /// writing them, as Iceland does with 4,99 US$. An unknown locale gets the American form.
    /// </summary>
    [Theory]
    [InlineData("en-US", "$4.99", "USD")]
    [InlineData("de-DE", "4,99 €", "EUR")]
    [InlineData("pt-BR", "R$ 24,99", "BRL")]
    [InlineData("ja", "¥750", "JPY")]
    [InlineData("is-IS", "4,99 US$", "USD")]
    [InlineData("no such place", "$4.99", "USD")]
    public void Prices_are_in_the_money_of_the_region(string locale, string price, string currency)
    {
        SystemLocale.Name.Value = locale;
        // The constructor has already fetched a catalog under the previous locale, so the prices
        // must be fetched again.
        inApps.FetchCatalog();
        game.Run(seconds: 1);
        var metadata = inApps.GetProductMetadata(new Product { Type = Product.TypePurchase, StoreId = "chips.stack" })!;

        // Systems differ in the width of their blanks and of their yen sign.
        Assert.Equal((price, currency), (metadata.LocalizedPriceString.Normalize(System.Text.NormalizationForm.FormKC), metadata.IsoCurrencyCode));
    }

    /// <summary>
    /// Turns the name of a fault into an action and runs it. Verification is tried three times, so
    /// a fault meant to last needs three entries; a single refusal is enough, as it is not tried
    /// again. A misspelt name falls to the last arm and fails on Assert.Empty instead of passing as
    /// an untroubled purchase.
    /// </summary>
    void Cause(string trouble, Product product)
    {
        var server = game.Server;
        Action cause = trouble switch
        {
            "revoke is lost" => () => server.Disturb("/revoke", Trouble.LostAnswer),
            "intent fails" => () => server.Disturb(Intent, Trouble.Status(500)),
            "intent is not answered" => () => server.Disturb(Intent, Trouble.Silence),
            "another intent is open" => () => Player.Purchases.Open = "no_ads",
            "store has shut" => ShutStore,
            "id is no number" => () => product.Id = "many",
            "listener throws" => () => SDK.Rewards.RewardReceived += _ => throw new InvalidOperationException("No purse"),
            "verdict is lost once" => () => server.Disturb(Verify, Trouble.LostAnswer),
            "verdict never comes" => () => server.Disturb(Verify, Trouble.NoConnection, Trouble.Status(503), Trouble.Status(200)),
            "verdict is no" => () => server.Disturb(Verify, Trouble.Refusal(Payments.NoIntent)),
            "verdict numbers no reward" => () => server.Disturb(Verify, [.. Enumerable.Repeat(Trouble.Answer(ServerAnswer.Json(new
            {
                rewards = new[] { new { reward = new { reward_type = "coins", quantity = 500 } } },
            })), 3)]),
            "verdict is refused" => () => server.Disturb(Verify, Trouble.Refusal(2020)),
            _ => () => Assert.Empty(trouble),
        };
        cause();
    }

    /// <summary>
    /// The shop was already open after the constructor, so it takes another fetch for it to run
    /// into the failure.
    /// </summary>
    void ShutStore()
    {
        StoreBilling.Failure.Value = InitializationFailureReason.AppNotKnown;
        inApps.FetchCatalog().Forget();
        game.Run(seconds: 1);
    }
}

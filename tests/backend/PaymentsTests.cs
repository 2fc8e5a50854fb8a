/*
 * Checks how the server sells chips: signed offers, announced intents, purchases and the
 * catalogue. Offer takes an intent token out of the catalogue, Announce opens an intent with it,
 * and Verify turns a store transaction into a reward if an intent is open. These helpers go
 * through Post and Ask, which call the server without a network. They share the fields server and
 * player, which Restart replaces together.
 */
using System.Buffers.Text;
using System.Text;
using Backend;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Xunit;

namespace Tests.Backend;

public sealed class PaymentsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("payments-").FullName;
    LocalServer server;
    Player player;

    public PaymentsTests()
    {
        server = new(PlayersFile);
        player = server.Players.Register("mine");
    }

    string PlayersFile => Path.Combine(folder, "server.json");

    [Theory]
    [InlineData("missing")]
    [InlineData("forged")]
    [InlineData("unsigned")]
    [InlineData("foreign")]
    [InlineData("for another product")]
    [InlineData("used")]
    public void An_intent_that_is_not_good_buys_nothing(string flaw)
    {
        var good = Offer("mine");
        var parts = good.Split('.');
        // The token has three parts split by dots: header, claims and signature, each in
        // Base64Url. The cases below change one and keep the others.
        var claims = Encoding.UTF8.GetString(Base64Url.DecodeFromChars(parts[1]));
        // The forged token raises 150 to 900 under the old signature; the unsigned one declares
        // that it needs none and leaves the last part empty. The foreign one and the one for
        // another product are properly signed, so there the claims have to be compared with the
        // player and the product.
        var token = flaw switch
        {
            "missing" => null,
            "forged" => $"{parts[0]}.{Encode(claims.Replace("150", "900"))}.{parts[2]}",
            "unsigned" => $"{Encode("""{"alg":"none"}""")}.{parts[1]}.",
            "foreign" => Offer("theirs"),
            "for another product" => Offer("mine", place: 1),
            _ => good,
        };
        // A completed purchase is what uses a token up; announcing it alone does not, as the test
        // with the revoke shows.
        if (flaw == "used") Assert.Equal((200, 200), (Announce(good).Status, Verify("first").Status));
        // Counted after the purchase of the used case, so its one rightful reward is not taken for
        // a second.
        var before = player.Rewards.Count;

        Assert.Equal(Payments.InvalidIntent, (long)Announce(token).Body["code"]!);
        // A refused announcement may not leave an open intent behind, or this transaction would be
        // paid out.
        Assert.Equal(Payments.NoIntent, (long)Verify("second").Body["code"]!);
        Assert.Equal(before, player.Rewards.Count);
    }

    [Fact]
    public void The_packs_of_higher_tables_need_a_signed_offer()
    {
        // A plain intent carries no token, so the server has to refuse these products by itself,
        // even under a store product that exists.
        Assert.Equal(422, Post("/api/v4/payments/intent", new { token = player.Token, product_id = 502, store_product_id = "chips.stack" }).Status);
        Assert.Equal(422, Post("/api/v4/payments/intent", new { token = player.Token, product_id = 105, store_product_id = "chips.stack" }).Status);
    }

    [Fact]
    public void An_offer_outlasts_a_revoke_and_its_purchase_is_granted_once_across_restarts()
    {
        var offer = Offer("mine");
        Announce(offer);
        // While the intent is open the same offer is a duplicate; revoking closes it and makes the
        // token good again.
        Assert.Equal(Payments.DuplicateIntent, (long)Announce(offer).Body["code"]!);
        Post("/api/v4/payments/revoke", new { token = player.Token });
        Assert.Equal(200, Announce(offer).Status);

        // The open intent must be on disk, because the player may pay in the store while the
        // server is down.
        Restart();
        var granted = Verify("paid");
        Assert.Equal(200, granted.Status);
        Restart();
        Assert.Single(player.Rewards);
        // A game that missed the answer sends the transaction again. It gets the same body, and
        // the next line shows that no second reward was added.
        Assert.Equal(granted.Body.ToString(), Verify("paid").Body.ToString());
        Assert.Equal(150L, Assert.Single(player.Rewards).Metadata!["percents"]);
        // A new offer for the same product is accepted: the purchase used up one token, not the
        // product.
        Assert.Equal(200, Announce(Offer("mine")).Status);
    }

    [Fact]
    public void Every_table_has_a_catalogue_whose_packs_fit_its_stakes_and_the_stores_prices()
    {
        var products = JObject.Parse(Encoding.UTF8.GetString(Ask("GET", "/configs/products.json", "").Body))["products"]!;
        var prices = Packaged("StorePriceList")["products"]!;
        foreach (var table in Packaged("RemoteConfig")["table_configs"]!.Where(table => (string?)table["type"] == "regular"))
        {
            var items = Items("mine", (int)table["unlock_level"]!);
            // Single also fails if a product of the catalogue is missing from products.json or is
            // listed twice.
            var chips = items.Select(item => products.Single(each => JToken.DeepEquals(each["id"], item["product_id"])))
                .Select(product => (long)product["rewards"]![0]!["quantity"]!).ToList();
            // The first item is the free pack, the second the first one on sale. Division drops
            // the remainder: at a lowest bet of 10, a pack of 2,009 counts as 200 bets and passes,
            // one of 2,010 counts as 201 and fails.
            var (least, most) = (chips[0] / (long)table["min_denomination"]!, chips[1] / (long)table["max_denomination"]!);
            Assert.True(least is >= 20 and <= 200, $"The free pack for {table["table_id"]} holds {least} of its lowest bets, not 20 to 200.");
            Assert.True(most is >= 15 and <= 40, $"The first pack for {table["table_id"]} holds {most} of its highest bets, not 15 to 40.");
            // Packs must not shrink down the list; two of equal size would pass.
            Assert.Equal(chips.Order(), chips);
            // Prices can sit at any depth of an item. Those without a store_product_id have no
            // entry in the price list and are passed over.
            foreach (var price in items.SelectTokens("$..price").Where(price => price["store_product_id"] != null))
            {
                Assert.Equal((decimal)prices[(string)price["store_product_id"]!]!["usd"]!, (decimal)price["value"]!);
            }
        }
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static JObject Packaged(string name) => JObject.Parse(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "resources", name + ".json")));

    static string Encode(string text) => Base64Url.EncodeToString(Encoding.UTF8.GetBytes(text));

    void Restart()
    {
        server = new(PlayersFile);
        // The new server has built its own Player objects, so the old reference would no longer
        // show new rewards. The player registered in the constructor comes first.
        player = server.Players.All[0];
    }

    JToken Items(string installId, int level)
    {
        var attributes = new[] { new { key = "current_level", arguments = new { value = level } } };
        return Post("/api/v1/catalog", new { install_id = installId, attributes }).Body.SelectToken("catalog.sections.general.items")!;
    }

    /// <summary>
    /// The default place 2 is the item that Announce and Verify name as product 102, chips.stack;
    /// another place gives a token that does not fit them.
    /// </summary>
    string Offer(string installId, int place = 2) => (string)Items(installId, level: 1)[place]!["intent_jwt"]!;

    (int Status, JObject Body) Announce(string? intent) =>
        Post("/api/v4/payments/signed_intent", new { token = player.Token, product_id = 102, store_product_id = "chips.stack", intent_jwt = intent });

    (int Status, JObject Body) Verify(string transaction) =>
        Post("/api/v4/payments/verify", new { token = player.Token, store_product_id = "chips.stack", transaction_id = transaction });

    (int Status, JObject Body) Post(string path, object body)
    {
        var answer = Ask("POST", path, JsonConvert.SerializeObject(body));
        return (answer.Status, JObject.Parse(Encoding.UTF8.GetString(answer.Body)));
    }

    ServerAnswer Ask(string verb, string path, string body) =>
        server.Answer(new(verb, new Uri("http://localhost" + path), Encoding.UTF8.GetBytes(body))).GetAwaiter().GetResult()!;
}

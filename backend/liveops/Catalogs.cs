using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>One catalogue for each table's stakes: a player gets the last one whose level they have reached.</summary>
public sealed class Catalogs
{
    readonly IntentSigner intents;

    internal Catalogs(IntentSigner intents) => this.intents = intents;

    /// <summary>"catalogs", each with its "from_level", and the "shared_sections" that all of them have.</summary>
    public JObject OnOffer { get; set; } = Published.Json<JObject>("liveops/catalogs.json");

    internal JObject? For(Visitor visitor, Purchases purchases)
    {
        var level = Math.Max(visitor.Level, 1);
        if (OnOffer["catalogs"]!.LastOrDefault(each => (long)each["from_level"]! <= level) is not JObject chosen) return null;
        var catalog = new JObject(chosen);
        catalog.Remove("from_level");
        ((JObject)catalog["sections"]!).Merge(OnOffer["shared_sections"]);
        foreach (var item in catalog.SelectTokens("sections.*.items[*]").OfType<JObject>().ToList())
        {
            Sign(item, visitor.InstallId, (string?)catalog["config_ref"], purchases);
        }

        return catalog;
    }

    /// <summary>Gives an item that the store sells the token with which this player can buy it once, on these terms.</summary>
    internal void Sign(JObject item, string installId, string? configRef, Purchases purchases)
    {
        var storeProductId = (string?)(item.SelectToken("sale.price.store_product_id") ?? item.SelectToken("price.store_product_id"));
        if (storeProductId == null || !long.TryParse((string?)item["product_id"], out var productId)) return;
        var moreValue = (string?)item["sale_type"] == "more_value";
        item["intent_jwt"] = intents.Sign(new Intent(installId, productId, storeProductId, purchases.NextNumberOf(productId))
        {
            ConfigRef = configRef,
            Percents = moreValue ? (int?)item.SelectToken("sale.percents") : null,
            Rounding = moreValue ? (string?)item.SelectToken("sale.items_rounding_type") : null,
        });
    }
}

using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One thing on offer.</summary>
[Documentation(DocumentationSection.Shop)]
[JsonObject(MemberSerialization.OptIn)]
[StandsForItself]
public class ShopItem
{
    public const string PriceTypeMember = "price_type";
    public const string SaleTypeMember = "sale_type";
    public const string ProductTypeMember = "product_type";

    [JsonProperty(ProductTypeMember)]
    public ProductType ProductType { get; set; }

    /// <summary>The game server's id of what is sold.</summary>
    [JsonProperty("product_id")]
    public string? ProductId { get; set; }

    [JsonProperty("label")]
    public string? Label { get; set; }

    [JsonProperty("label_key")]
    public string? LabelKey { get; set; }

    [JsonProperty("position")]
    public ShopItemPosition? Position { get; set; }

    [JsonProperty(PriceTypeMember)]
    public PriceType PriceType { get; set; }

    /// <summary>The price outside a sale.</summary>
    [JsonProperty("price")]
    public ShopItemPrice? Price { get; set; }

    /// <summary>The server's proof that it made this offer. It never goes into a log.</summary>
    [JsonProperty("intent_jwt")]
    public string? IntentJWT { get; set; }

    [JsonProperty(SaleTypeMember)]
    public SaleType SaleType { get; set; }

    [JsonProperty("sale")]
    public ShopItemSaleData? Sale { get; set; }

    [JsonProperty("product")]
    public ItemProduct? ItemProduct { get; set; }

    public ShopItemPrice? CurrentPrice => Sale?.Price ?? Price;

    /// <summary>How much the item gives when it is on sale for more; 150 is half as much again.</summary>
    public int? MoreValuePercents => SaleType == SaleType.MoreValue && Sale is { Percents: > 0 and var percents } ? percents : null;

    /// <summary>What the store must know to sell these items, each id once, in the order in which they come up.</summary>
    public static string[] StoreProductIdsOf(IEnumerable<ShopItem> items) =>
    [
        .. items.Where(item => item.PriceType == PriceType.PriceReal)
            .SelectMany(item => new[] { item.Price?.StoreProductId, item.Sale?.Price?.StoreProductId })
            .OfType<string>()
            .Distinct(),
    ];
}

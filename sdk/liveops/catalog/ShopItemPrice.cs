using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What an item costs, in the unit that its price type names.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class ShopItemPrice
{
    [JsonProperty("store_product_id")]
    public string? StoreProductId { get; set; }

    [JsonProperty("value")]
    public float Currency { get; set; }

    public float UsdCurrency => Currency;

    public int GameCurrency => (int)Currency;
}

using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The terms of a sale.</summary>
public sealed class ShopItemSaleData
{
    public const string ItemsRoundTypeMember = "items_rounding_type";

    [JsonProperty("price")]
    public ShopItemPrice? Price { get; set; }

    /// <summary>How much the player gets: 150 is half as much again.</summary>
    [JsonProperty("percents")]
    public int Percents { get; set; }

    [JsonProperty("extra_amount")]
    public float ExtraAmount { get; set; }

    [JsonProperty(ItemsRoundTypeMember)]
    [JsonConverter(typeof(LenientEnumConverter))]
    public RoundingType RoundingType { get; set; }
}

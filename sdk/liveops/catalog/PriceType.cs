/*
 * Gives the price types names in the catalogue's JSON; PriceReal is the one whose store product
 * ids ShopItem.StoreProductIdsOf gathers.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>How an item is paid for.</summary>
[JsonConverter(typeof(LenientEnumConverter))]
public enum PriceType
{
    None,

    [EnumMember(Value = "store_product")]
    PriceReal,

    [EnumMember(Value = "in_game_currency")]
    PriceInGame,

    [EnumMember(Value = "ads")]
    Ads,

    [EnumMember(Value = "cash")]
    Cash,

    [EnumMember(Value = "free")]
    Free,
}

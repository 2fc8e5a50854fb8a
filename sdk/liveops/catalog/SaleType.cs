/*
 * Gives the kinds of sale names in the catalogue's JSON; ShopItem.MoreValuePercents yields a
 * number for MoreValue alone.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What a sale changes.</summary>
[JsonConverter(typeof(LenientEnumConverter))]
public enum SaleType
{
    None,

    [EnumMember(Value = "price_cut")]
    PriceCut,

    [EnumMember(Value = "more_value")]
    MoreValue,

    [EnumMember(Value = "extra_amount")]
    ExtraAmount,
}

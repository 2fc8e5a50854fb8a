using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Whether an item is sold for money or within the game.</summary>
[JsonConverter(typeof(LenientEnumConverter))]
public enum ProductType
{
    None,

    [EnumMember(Value = "cash_product")]
    CashProduct,

    [EnumMember(Value = "game_product")]
    GameProduct,
}

/*
 * The EnumMember texts are what stands in the JSON, in cached answers as well, so a changed text
 * no longer matches those. They need not resemble the member names.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The kinds of creative.</summary>
[JsonConverter(typeof(LenientEnumConverter))]
public enum ManifestCreativeType
{
    /// <summary>
    /// As the default value, it is also the type of a model whose JSON names none.
    /// </summary>
    None,

    [EnumMember(Value = "offer")]
    Offer,

    [EnumMember(Value = "piggy")]
    Piggy,

    [EnumMember(Value = "piggy_icon")]
    PiggyIcon,

    [EnumMember(Value = "generic")]
    Generic,

    [EnumMember(Value = "creative_icon")]
    CreativeIcon,

    [EnumMember(Value = "shop_creative")]
    ShopCreative,

    [EnumMember(Value = "quit_offer")]
    QuitOffer,

    [EnumMember(Value = "sequential_offer")]
    SequentialOffer,
}

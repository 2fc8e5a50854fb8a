/*
 * Lists the kinds an element can have in a manifest, carried in JSON as the EnumMember strings.
 * ElementLayoutConverter matches the same strings, except container, button and
 * creative_icon_button, which it reads as FallbackElementLayout. Text has the value 0, so a
 * manifest without a "type" ends up with it.
 */
using System.Runtime.Serialization;
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace KestRune.LiveOps;

/// <summary>The kinds of element.</summary>
[JsonConverter(typeof(StringEnumConverter))]
public enum ElementTypeManifest
{
    [EnumMember(Value = "text")]
    Text,

    [EnumMember(Value = "container")]
    Container,

    [EnumMember(Value = "button")]
    Button,

    [EnumMember(Value = "offer_container")]
    OfferContainer,

    [EnumMember(Value = "app_link_button")]
    AppLinkButton,

    [EnumMember(Value = "piggy_offer_container")]
    PiggyOfferContainer,

    [EnumMember(Value = "piggy_bank_container")]
    PiggyBankContainer,

    [EnumMember(Value = "timer")]
    Timer,

    [EnumMember(Value = "text_localised")]
    TextLocalised,

    [EnumMember(Value = "creative_close")]
    CreativeClose,

    [EnumMember(Value = "creative_icon_button")]
    CreativeIconButton,

    [EnumMember(Value = "picture")]
    Picture,

    [EnumMember(Value = "offer_container_group")]
    SequentialOffers,
}

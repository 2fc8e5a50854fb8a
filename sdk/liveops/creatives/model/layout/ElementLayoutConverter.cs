/*
 * Turns one JSON element of a popup into a typed object. ReadJson loads the whole object first, so
 * "type" may stand anywhere in it; RecordFor maps that string to a class, which the serializer
 * then fills. An unknown or missing type gives a FallbackElementLayout, which keeps the type and
 * name but drops the value.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KestRune.LiveOps;

/// <summary>Reads an element as the record that its "type" stands for.</summary>
public sealed class ElementLayoutConverter : JsonConverter
{
    public override bool CanWrite => false;

    /// <summary>
    /// Matches the interface alone: ReadJson hands the same serializer a concrete class, and a
    /// match on that too could bring the call back here without end.
    /// </summary>
    public override bool CanConvert(Type objectType) => objectType == typeof(IElementLayout);

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        var element = JObject.Load(reader);
        return element.ToObject(RecordFor((string?)element["type"]), serializer);
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();

    static Type RecordFor(string? type) => type switch
    {
        "text" => typeof(ElementLayout<TextLayoutValue>),
        "text_localised" => typeof(ElementLayout<TextLocalisedLayoutValue>),
        "offer_container" => typeof(ElementLayout<OfferContainerLayoutValue>),
        "app_link_button" => typeof(ElementLayout<AppLinkButtonLayoutValue>),
        "piggy_offer_container" => typeof(ElementLayout<PiggyOfferContainerLayoutValue>),
        "piggy_bank_container" => typeof(ElementLayout<PiggyBankContainerLayoutValue>),
        "creative_close" => typeof(ElementLayout<CreativeCloseLayoutValue>),
        "timer" => typeof(ElementLayout<TimerLayoutValue>),
        "picture" => typeof(ElementLayout<PictureLayoutValue>),
        "offer_container_group" => typeof(ElementLayout<SequentialOffersLayoutValue>),
        _ => typeof(FallbackElementLayout),
    };
}

using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KestRune;

/// <summary>Keeps a value that makes no sense from spoiling the record around it: it is read as if it were not there.</summary>
public sealed class UnreadableAsAbsentConverter : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) => true;

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var place = reader.Path;
        var value = JToken.Load(reader);

        // A member may well be null, but an entry of a list may not.
        if (value.Type == JTokenType.Null && !place.EndsWith(']')) return existingValue;
        try
        {
            using var part = new JTokenReader(value, place);
            return serializer.Deserialize(part, objectType) ?? throw new JsonSerializationException("There is nothing.");
        }
        catch (Exception error) when (error is JsonException or OverflowException or FormatException or ArgumentException or InvalidCastException)
        {
            RunningGame.Current.Journal.Warning($"[RORIDU] \"{place}\" is left out: {JSON.FaultIn(error)}");
            return existingValue;
        }
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}

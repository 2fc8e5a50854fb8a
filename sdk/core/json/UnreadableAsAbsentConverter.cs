using Engine;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KestRune;

/// <summary>
/// Keeps a value that makes no sense from spoiling the record around it: it is read as if it were not there. A list only loses such entries.
/// </summary>
public sealed class UnreadableAsAbsentConverter : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type objectType) => true;

    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        var place = reader.Path;
        var value = JToken.Load(reader);
        try
        {
            if (value is JArray) return JSON.ReadLeniently(value, objectType);
            if (value.Type != JTokenType.Null) return value.ToObject(objectType, serializer);
        }
        catch (Exception error) when (error is JsonException or OverflowException or FormatException or ArgumentException or InvalidCastException)
        {
            // The error's own text may quote the value, which may be a token.
            RunningGame.Current.Journal.Warning($"[RORIDU] \"{place}\" is no {objectType.Name} and is left out.");
        }

        return objectType.IsValueType ? Activator.CreateInstance(objectType) : null;
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}

/*
 * Lets a string property carry a JSON object: reading gives its compact text, and writing parses
 * that text again, so the output is an object and not a quoted string.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KestRune.LiveOps;

/// <summary>Keeps a JSON object that only the game understands as its text.</summary>
public sealed class ToStringConverter : JsonConverter
{
    public override bool CanConvert(Type objectType) => true;

    /// <summary>
    /// Anything but null or an object makes JObject.Load throw.
    /// </summary>
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer) =>
        reader.TokenType == JsonToken.Null ? null : JObject.Load(reader).ToString(Formatting.None);

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) =>
        serializer.Serialize(writer, value is string text ? JSON.Deserialize<JObject>(text) : null);
}

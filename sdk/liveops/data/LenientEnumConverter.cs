using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace KestRune.LiveOps;

/// <summary>Reads what is no name, or one that only a newer client knows, as the enumeration's first member, None.</summary>
public sealed class LenientEnumConverter : StringEnumConverter
{
    public override object? ReadJson(JsonReader reader, Type objectType, object? existingValue, JsonSerializer serializer)
    {
        try
        {
            return base.ReadJson(reader, objectType, existingValue, serializer);
        }
        catch (JsonSerializationException)
        {
            reader.Skip();
            return Enum.ToObject(Nullable.GetUnderlyingType(objectType) ?? objectType, 0);
        }
    }
}

using Engine;
using Kestrune.Logging;
using Newtonsoft.Json;

namespace KestRune;

/// <summary>
/// Turns records into JSON text and back. Whatever takes a default value gives that back, after an error line, when there is
/// nothing to read or it makes no sense.
/// </summary>
public static partial class JSON
{
    /// <summary>A text that looks like a date is still a text, unless the record wants a date.</summary>
    public static readonly JsonSerializerSettings Format = new() { DateParseHandling = DateParseHandling.None };

    /// <exception cref="JsonException">The text is no JSON, or does not fit the type.</exception>
    public static T? Deserialize<T>(string json) => JsonConvert.DeserializeObject<T>(json, Format);

    public static T DeserializeWithExplicitDefaultValue<T>(string? json, T defaultValue)
    {
        if (string.IsNullOrEmpty(json)) return defaultValue;
        return TryDeserialize<T>(json, $"string {json}", out var value) ? value! : defaultValue;
    }

    /// <summary>Reads a file; one that a crash or a full disk has spoilt gives its last good content.</summary>
    public static T DeserializeFromFile<T>(string filePath, T defaultValue)
    {
        var value = defaultValue;
        SafeFile.ReadText(filePath, text =>
        {
            if (!TryDeserialize<T>(text, $"file \"{filePath}\"", out var read)) return false;
            value = read!;
            return true;
        });
        return value;
    }

    public static T DeserializeFromResources<T>(string path, T defaultValue, bool optional = false)
    {
        var text = RunningGame.Current.Resources.Text(path);
        if (text == null && !optional) Log.Error($"[RORIDU] Failed to deserialize json resource \"{path}\". Resource does not exist");
        if (text == null) return defaultValue;
        return TryDeserialize<T>(text, $"resource \"{path}\"", out var value) ? value! : defaultValue;
    }

    public static string Serialize(object? o, bool pretty = false) =>
        JsonConvert.SerializeObject(o, pretty ? Formatting.Indented : Formatting.None, Format);

    /// <exception cref="IOException">The disk is full, or the folder cannot be written.</exception>
    public static void SerializeToFile(string filePath, object? o) => SafeFile.WriteText(filePath, Serialize(o));

    static bool TryDeserialize<T>(string text, string source, out T? value)
    {
        value = default;
        try
        {
            // What is left of a file after a power cut is often empty, which the reader would take for null.
            if (string.IsNullOrWhiteSpace(text)) throw new JsonReaderException("There is nothing but white space.");
            value = Deserialize<T>(text);
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"[RORIDU] Failed to deserialize json {source}");
            RunningGame.Current.Journal.Exception(error);
            return false;
        }
    }
}

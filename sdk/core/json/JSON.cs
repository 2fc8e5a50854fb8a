using Engine;
using Kestrune.Logging;
using Newtonsoft.Json;

namespace KestRune;

/// <summary>
/// Turns records into JSON text and back. Methods with a default value log an error and return that value when the text is missing or
/// invalid.
/// </summary>
public static partial class JSON
{
    /// <summary>A text that looks like a date is still a text, unless the record wants a date.</summary>
    public static readonly JsonSerializerSettings Format = new()
    {
        DateParseHandling = DateParseHandling.None,
        ContractResolver = new EntryContracts(),
    };

    /// <exception cref="JsonException">The text is no JSON, or does not fit the type.</exception>
    public static T? Deserialize<T>(string json) => JsonConvert.DeserializeObject<T>(json, Format);

    public static T DeserializeWithExplicitDefaultValue<T>(string? json, T defaultValue)
    {
        if (string.IsNullOrEmpty(json)) return defaultValue;
        TryDeserialize(() => json, $"json string {json}", ref defaultValue);
        return defaultValue;
    }

    /// <summary>Reads one of the game's saves. A damaged one is set aside, and its backup is read.</summary>
    public static T DeserializeFromSave<T>(string filePath, T defaultValue)
    {
        var value = defaultValue;
        SafeFile.ReadText(filePath, text => TryDeserialize(() => text, $"json file \"{filePath}\"", ref value));
        return value;
    }

    /// <summary>
    /// Reads any file, also one that a server has named. A download that makes no sense is deleted, so that it is fetched again;
    /// every other file stays as it is.
    /// </summary>
    public static T DeserializeFromFile<T>(string filePath, T defaultValue)
    {
        if (!File.Exists(filePath)) return defaultValue;
        string? text = null;
        var understood = TryDeserialize(() => text = SharedFile.ReadText(filePath), $"json file \"{filePath}\"", ref defaultValue);
        if (!understood && text != null) FileDownloader.Instance.Discard(filePath);
        return defaultValue;
    }

    public static T DeserializeFromResources<T>(string path, T defaultValue, bool optional = false)
    {
        var text = RunningGame.Current.Resources.Text(path);
        if (text == null && !optional) Log.Error($"[RORIDU] Failed to deserialize json resource \"{path}\". Resource does not exist");
        if (text != null) TryDeserialize(() => text, $"json resource \"{path}\"", ref defaultValue);
        return defaultValue;
    }

    public static string Serialize(object? o, bool pretty = false) =>
        JsonConvert.SerializeObject(o, pretty ? Formatting.Indented : Formatting.None, Format);

    /// <exception cref="IOException">The disk is full, or the folder cannot be written.</exception>
    public static void SerializeToFile(string filePath, object? o) => SafeFile.WriteText(filePath, Serialize(o));

    /// <summary>Why a value could not be read, and where in it, in one line. Advice to programmers stands between the two.</summary>
    internal static string FaultIn(Exception error) =>
        error.Message.Split(Environment.NewLine) is [var why, .., var place] ? $"{why} {place}" : error.Message;

    static bool TryDeserialize<T>(Func<string?> read, string source, ref T value)
    {
        try
        {
            // What is left of a file after a power cut is often empty, which the reader would take for null.
            if (read() is not { } text || string.IsNullOrWhiteSpace(text)) throw new JsonReaderException("There is nothing to read.");
            value = Deserialize<T>(text)!;
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"[RORIDU] Failed to deserialize {source}");
            RunningGame.Current.Journal.Exception(error);
            return false;
        }
    }
}

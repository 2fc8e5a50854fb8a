using Engine;

namespace KestRune.LiveOps;

/// <summary>
/// Reads and writes the client's JSON. Its files are only caches, so a failure to read or write one never reaches the caller.
/// </summary>
static class JSON
{
    /// <inheritdoc cref="KestRune.JSON.Deserialize"/>
    public static T? Deserialize<T>(string json) => KestRune.JSON.Deserialize<T>(json);

    public static T? DeserializeFromFile<T>(string path, T? defaultValue)
    {
        var value = defaultValue;
        try
        {
            SafeFile.ReadText(path, text => TryDeserialize(text, ref value));
            return value;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return defaultValue;
        }
    }

    public static void SerializeToFile<T>(string path, T obj, ILiveOpsLogger logger)
    {
        try
        {
            // Offers carry the tokens that buy them.
            SafeFile.WriteText(path, KestRune.JSON.Serialize(obj), forUserOnly: true);
        }
        catch (Exception error)
        {
            logger.Log("[KRNLiveOps] Exception during serialization to file.");
            RunningGame.Current.Journal.Exception(error);
        }
    }

    static bool TryDeserialize<T>(string text, ref T? value)
    {
        if (string.IsNullOrWhiteSpace(text)) return false;
        try
        {
            value = Deserialize<T>(text);
            return true;
        }
        catch (Exception)
        {
            return false;
        }
    }
}

namespace KestRune.RemoteConfig;

/// <summary>
/// Values that a server can change while the game is out in the world. A key is a path: its parts, with '/' between them, lead
/// into nested objects.
/// </summary>
public interface IRemoteConfig
{
    /// <summary>Told when other values hold than before.</summary>
    event Action? Updated;

    /// <summary>The value as a record; nothing when there is none, or none that fits.</summary>
    T? Get<T>(string key);

    bool GetBool(string key);

    int GetInt(string key);

    long GetLong(string key);

    float GetFloat(string key);

    string? GetString(string key);
}

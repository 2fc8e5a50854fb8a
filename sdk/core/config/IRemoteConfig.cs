namespace KestRune.RemoteConfig;

/// <summary>
/// Values that a server can change after the game's release. A key is a path: its parts, with '/' between them, lead into nested objects.
/// </summary>
public interface IRemoteConfig
{
    /// <summary>Raised each time a server's values have been applied, even if they equal the earlier ones.</summary>
    event Action? Updated;

    /// <summary>The value as a record; null when there is none, or when it does not fit the type.</summary>
    T? Get<T>(string key);

    bool GetBool(string key);

    int GetInt(string key);

    long GetLong(string key);

    float GetFloat(string key);

    string? GetString(string key);
}

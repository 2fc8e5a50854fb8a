namespace KestRune.RemoteConfig;

/// <summary>The part of the remote configuration that takes values in, and getters with an explicit default.</summary>
public interface IAdvancedRemoteConfig
{
    /// <summary>Raised each time a server has sent values, whether or not they have been applied yet.</summary>
    event Action? Fetched;

    /// <summary>Ends when a server has sent values for the first time in this run of the game.</summary>
    Task FetchingTask { get; }

    /// <summary>Applies values as soon as they come; otherwise they wait for <see cref="ApplyFetchedValues"/>.</summary>
    bool AutoApplyFetchedValues { get; set; }

    IDefaultValuesProvider DefaultValuesProvider { get; set; }

    void NewValuesFetched(Dictionary<string, object?>? fetchedValues);

    void ApplyFetchedValues();

    /// <summary>Sets values that override all others.</summary>
    /// <exception cref="Newtonsoft.Json.JsonException">The text is no JSON object.</exception>
    void SetLocalOverrides(string json);

    bool GetBoolWithExplicitDefaultValue(string key, bool defaultValue);

    int GetIntWithExplicitDefaultValue(string key, int defaultValue);

    long GetLongWithExplicitDefaultValue(string key, long defaultValue);

    float GetFloatWithExplicitDefaultValue(string key, float defaultValue);

    string? GetStringWithExplicitDefaultValue(string key, string? defaultValue);

    /// <inheritdoc cref="IRemoteConfig.Get"/>
    T? GetObject<T>(string key);
}

namespace KestRune.RemoteConfig;

/// <summary>The side of the configuration that brings values in, and getters that name what holds when there is no value.</summary>
public interface IAdvancedRemoteConfig
{
    /// <summary>Told each time a server has sent values, whether or not they hold yet.</summary>
    event Action? Fetched;

    /// <summary>Ends when a server has sent values for the first time in this run of the game.</summary>
    Task FetchingTask { get; }

    /// <summary>Lets values hold as soon as they come; otherwise they wait for <see cref="ApplyFetchedValues"/>.</summary>
    bool AutoApplyFetchedValues { get; set; }

    IDefaultValuesProvider DefaultValuesProvider { get; set; }

    void NewValuesFetched(Dictionary<string, object?>? fetchedValues);

    void ApplyFetchedValues();

    /// <summary>Puts values over all others.</summary>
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

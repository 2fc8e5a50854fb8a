namespace KestRune.RemoteConfig;

/// <summary>Takes the default values from a dictionary.</summary>
public sealed class DictionaryDefaultValuesProvider(Dictionary<string, object?> values) : IDefaultValuesProvider
{
    public Dictionary<string, object?> LoadDefaultValues() => values;
}

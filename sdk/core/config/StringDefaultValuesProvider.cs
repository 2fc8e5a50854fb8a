namespace KestRune.RemoteConfig;

/// <summary>Reads the default values from a JSON text.</summary>
public sealed class StringDefaultValuesProvider(string json) : IDefaultValuesProvider
{
    public Dictionary<string, object?> LoadDefaultValues() => JSON.Deserialize<Dictionary<string, object?>>(json) ?? [];
}

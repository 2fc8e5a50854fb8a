namespace KestRune.RemoteConfig;

/// <summary>Reads the values from a packaged JSON file.</summary>
public sealed class ResourcesDefaultValuesProvider(string path) : IDefaultValuesProvider
{
    public Dictionary<string, object?> LoadDefaultValues() =>
        JSON.DeserializeFromResources<Dictionary<string, object?>?>(path, null, optional: true) ?? [];
}

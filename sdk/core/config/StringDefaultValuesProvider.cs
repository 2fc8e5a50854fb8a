namespace KestRune.RemoteConfig;

public sealed class StringDefaultValuesProvider(string json) : IDefaultValuesProvider
{
    public Dictionary<string, object?> LoadDefaultValues() => JSON.Deserialize<Dictionary<string, object?>>(json) ?? [];
}

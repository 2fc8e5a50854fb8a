namespace KestRune.RemoteConfig;

/// <summary>Provides the values that apply until a server sends others.</summary>
public interface IDefaultValuesProvider
{
    Dictionary<string, object?> LoadDefaultValues();
}

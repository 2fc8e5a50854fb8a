namespace KestRune.RemoteConfig;

/// <summary>The values that hold until a server says otherwise.</summary>
public interface IDefaultValuesProvider
{
    Dictionary<string, object?> LoadDefaultValues();
}

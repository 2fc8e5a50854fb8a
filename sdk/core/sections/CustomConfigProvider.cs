namespace Kestrune.Configs;

/// <summary>Settings from a function, which is called again until it returns some.</summary>
public sealed class CustomConfigProvider<T>(Func<T?> fetchConfig) : IConfigProvider<T>
    where T : class
{
    T? config;

    public event Action? ConfigUpdated;

    public T? Config => config ??= fetchConfig();

    public void TriggerUpdated() => ConfigUpdated?.Invoke();
}

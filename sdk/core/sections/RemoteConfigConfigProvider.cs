/*
 * Reads its key when made and again at each update of the remote configuration, then tells its own
 * listeners.
 */
using KestRune;

namespace Kestrune.Configs;

/// <summary>A value of remote configuration as a record of settings.</summary>
public sealed class RemoteConfigConfigProvider<T> : IConfigProvider<T>, IDisposable
    where T : class
{
    /// <summary>
    /// Kept so that Dispose unsubscribes from the same object even if SDKCore.RemoteConfig has been
    /// replaced since.
    /// </summary>
    readonly RemoteConfiguration source = SDKCore.RemoteConfig;
    readonly string key;

    public RemoteConfigConfigProvider(string key)
    {
        this.key = key;
        source.Updated += Update;
        Config = source.Get<T>(key);
    }

    public event Action? ConfigUpdated;

    public T? Config { get; private set; }

    public void Dispose() => source.Updated -= Update;

    void Update()
    {
        Config = source.Get<T>(key);
        ConfigUpdated?.Invoke();
    }
}

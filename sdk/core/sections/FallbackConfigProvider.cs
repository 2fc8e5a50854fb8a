/*
 * Chooses between the sources when made and again whenever either one reports an update, then
 * passes the event on.
 */
namespace Kestrune.Configs;

/// <summary>The settings of one source, or of another as long as the first has none.</summary>
public sealed class FallbackConfigProvider<T> : IConfigProvider<T>, IDisposable
    where T : class
{
    readonly IConfigProvider<T> primary;
    readonly IConfigProvider<T> secondary;

    public FallbackConfigProvider(IConfigProvider<T> primary, IConfigProvider<T> secondary)
    {
        this.primary = primary;
        this.secondary = secondary;
        primary.ConfigUpdated += Update;
        secondary.ConfigUpdated += Update;
        Config = primary.Config ?? secondary.Config;
    }

    public event Action? ConfigUpdated;

    public T? Config { get; private set; }

    public void Dispose()
    {
        primary.ConfigUpdated -= Update;
        secondary.ConfigUpdated -= Update;
    }

    void Update()
    {
        Config = primary.Config ?? secondary.Config;
        // Raised after Config is set, so handlers read the new choice. It also comes when only the
        // secondary changed and the primary's settings still hold.
        ConfigUpdated?.Invoke();
    }
}

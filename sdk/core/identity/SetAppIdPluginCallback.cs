using Engine;

namespace KestRune;

/// <summary>Receives the device's late answer about the id that the maker's games share.</summary>
public sealed class SetAppIdPluginCallback : Component
{
    public event Action<string>? Completed;

    public void OnCompleted(string appId) => Completed?.Invoke(appId);
}

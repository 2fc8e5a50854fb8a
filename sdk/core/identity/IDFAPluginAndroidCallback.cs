using Engine;

namespace KestRune;

/// <summary>Receives the device's late answers about the advertising id.</summary>
public sealed class IDFAPluginAndroidCallback : Component
{
    public event Action<string>? Success;

    public event Action? Error;

    public void OnSuccess(string param) => Success?.Invoke(param);

    public void OnError(string param) => Error?.Invoke();
}

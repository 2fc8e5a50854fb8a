using Engine;

namespace KestRune;

/// <summary>Receives the device's late answer about its push token, and keeps it.</summary>
public sealed class PushTokenCallbackBehaviour : Component
{
    public string? PushToken { get; private set; }

    public void OnPushTokenReceived(string pushToken) => PushToken = pushToken;
}

using Engine;

namespace Kestrune.PushNotifications;

/// <summary>Receives the system's messages about push, which come to its object by name.</summary>
public sealed class NotificationManagerCallbacksBehaviour : Component
{
    public event Action<string>? MessageReceived;

    public event Action<string?>? TokenReceived;

    public event Action? TokenFailedToReceive;

    public void OnMessageReceived(string data) => MessageReceived?.Invoke(data);

    public void OnTokenReceived(string? token) => TokenReceived?.Invoke(token);

    public void OnTokenFailedToReceive() => TokenFailedToReceive?.Invoke();
}

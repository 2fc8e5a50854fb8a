namespace Kestrune.PushNotifications;

/// <summary>Messages from a server, and the token by which it finds this device.</summary>
public interface IRemotePushNotifications
{
    event Action<NotificationData>? OnPushNotificationOpened;

    event Action<NotificationData>? OnPushNotificationReceived;

    event Action<string?>? OnPushTokenChanged;

    string? PushToken { get; }

    string? UserId { get; }

    void Init();
}

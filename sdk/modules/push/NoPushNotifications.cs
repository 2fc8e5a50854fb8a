namespace Kestrune.PushNotifications;

/// <summary>For a game that sends no messages.</summary>
public sealed class NoPushNotifications : IPushNotifications
{
    public event Action<NotificationData>? OnPushNotificationOpened
    {
        add { }
        remove { }
    }

    public void Init()
    {
    }
}

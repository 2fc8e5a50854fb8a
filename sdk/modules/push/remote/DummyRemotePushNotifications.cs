/*
 * Fulfils IRemotePushNotifications without contacting anything: the events drop their handlers,
 * Init does nothing, and token and user id stay null, so callers need no special case.
 */
namespace Kestrune.PushNotifications;

/// <summary>For builds that no server can reach.</summary>
public sealed class DummyRemotePushNotifications : IRemotePushNotifications
{
    public event Action<NotificationData>? OnPushNotificationOpened
    {
        add { }
        remove { }
    }

    public event Action<NotificationData>? OnPushNotificationReceived
    {
        add { }
        remove { }
    }

    public event Action<string?>? OnPushTokenChanged
    {
        add { }
        remove { }
    }

    public string? PushToken => null;

    public string? UserId => null;

    public void Init()
    {
    }
}

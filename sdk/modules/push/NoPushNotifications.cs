using KestRune;

namespace Kestrune.PushNotifications;

/// <summary>For a game that sends no messages.</summary>
public class NoPushNotifications : IPushNotifications
{
    public event Action<NotificationData>? OnPushNotificationOpened
    {
        add { }
        remove { }
    }

    /// <summary>There is nothing to ask the player for.</summary>
    public PermissionStatus PermissionStatus => PermissionStatus.Authorized;

    public void Init()
    {
    }

    public Task<bool> AskForPermissionsAsync() => Task.FromResult(true);

    public void OpenNativeNotificationSettings() => OpenNativeSettings.Open();
}

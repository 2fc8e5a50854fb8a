namespace Kestrune.PushNotifications;

/// <summary>Chooses the permissions that suit the device.</summary>
public static class PushNotificationsPermissionsFactory
{
    public static IPushNotificationsPermissions Create(IPushNotificationsProxy proxy) => new AndroidPushNotificationsPermissions(proxy);
}

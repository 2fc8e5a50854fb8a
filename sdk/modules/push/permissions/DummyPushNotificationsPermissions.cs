namespace Kestrune.PushNotifications;

/// <summary>For builds without notifications: there is nothing to ask the player for.</summary>
public sealed class DummyPushNotificationsPermissions : IPushNotificationsPermissions
{
    public event Action<PermissionStatus>? PermissionStatusChanged
    {
        add { }
        remove { }
    }

    public PermissionStatus PermissionStatus => PermissionStatus.Authorized;

    public Task<PermissionStatus> RequestPermission() => Task.FromResult(PermissionStatus);

    public void Init()
    {
    }
}

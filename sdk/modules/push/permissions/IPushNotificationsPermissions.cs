/*
 * Lets the module read, request and watch the permission; subscribe before Init, which may already
 * announce a change.
 */
namespace Kestrune.PushNotifications;

/// <summary>The player's permission for notifications.</summary>
public interface IPushNotificationsPermissions
{
    event Action<PermissionStatus>? PermissionStatusChanged;

    PermissionStatus PermissionStatus { get; }

    Task<PermissionStatus> RequestPermission();

    void Init();
}

/*
 * Detects permission changes by comparing the current status with the last one stored in the
 * settings. The comparison runs in Init, at each return of focus, and when a subclass reports the
 * result of a request. Subclasses supply the status and the request itself.
 */
using Engine;

namespace Kestrune.PushNotifications;

/// <summary>Announces each change of the permission once, also one that was made while the game was closed.</summary>
public abstract class EnginePushNotificationsPermissions(IPushNotificationsProxy proxy) : IPushNotificationsPermissions
{
    public const string CachedPermissionStatusPrefsKey = "KRN_PushNotifications_CachedPermissionStatus";

    public event Action<PermissionStatus>? PermissionStatusChanged;

    public abstract PermissionStatus PermissionStatus { get; }

    protected IPushNotificationsProxy Proxy { get; } = proxy;

    static PermissionStatus CachedPermissionStatus
    {
        // Stored as the enum's number, so the numbers in PermissionStatus must not be reassigned.
        get => (PermissionStatus)RunningGame.Current.Settings.GetInt(CachedPermissionStatusPrefsKey);
        set => RunningGame.Current.Settings.SetInt(CachedPermissionStatusPrefsKey, (int)value);
    }

    public abstract Task<PermissionStatus> RequestPermission();

    public void Init()
    {
        // Can raise the event at once, so subscribers must be attached before Init.
        CheckPermissionStatusChanged(PermissionStatus);
        Proxy.ApplicationFocusEvent += OnApplicationFocus;
    }

    protected void CheckPermissionStatusChanged(PermissionStatus newStatus)
    {
        if (newStatus == CachedPermissionStatus) return;
        // Stored before the event, so a handler that causes another check finds no difference and
        // is not called again.
        CachedPermissionStatus = newStatus;
        PermissionStatusChanged?.Invoke(newStatus);
    }

    // The player may come from the system's settings.
    void OnApplicationFocus(bool hasFocus)
    {
        if (hasFocus) CheckPermissionStatusChanged(PermissionStatus);
    }
}

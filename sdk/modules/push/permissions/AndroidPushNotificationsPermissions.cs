/*
 * Asks for Android's notification permission and translates its answer into PermissionStatus. A
 * stored flag records that the game has asked; until it is set, the system's own status is not
 * consulted. RequestPermission sets the flag, waits for the answer and passes it to the base
 * class, which announces a change.
 */
using Engine;
using Platform;

namespace Kestrune.PushNotifications;

/// <summary>The system's permission. It counts as undecided until the game has asked, whatever the system would allow.</summary>
public sealed class AndroidPushNotificationsPermissions(IPushNotificationsProxy proxy) : EnginePushNotificationsPermissions(proxy)
{
    public override PermissionStatus PermissionStatus =>
        PermissionWasRequested ? ToPermissionStatus(NotificationPermission.Status) : PermissionStatus.NotDetermined;

    bool PermissionWasRequested
    {
        get => Proxy.GetPushNotificationsData().PermissionWasRequested;
        set
        {
            var data = Proxy.GetPushNotificationsData();
            data.PermissionWasRequested = value;
            Proxy.SetPushNotificationsData(data);
        }
    }

    public override async Task<PermissionStatus> RequestPermission()
    {
        // Set before the request, so that PermissionStatus reads the system's answer from here on.
        PermissionWasRequested = true;
        NotificationPermission.Request();
        while (NotificationPermission.Status == PostPermission.RequestPending) await RunningGame.Current.Clock.NextFrame();
        var status = ToPermissionStatus(NotificationPermission.Status);
        // A focus event may have announced the same answer already; the base class compares it
        // with the cached status, so it is not announced twice.
        CheckPermissionStatusChanged(status);
        return status;
    }

    /// <summary>
    /// Waiting counts as undecided and all forms of refusal as Denied. A value not listed throws,
    /// so a new system status needs a case here.
    /// </summary>
    static PermissionStatus ToPermissionStatus(PostPermission status) => status switch
    {
        PostPermission.NotRequested or PostPermission.RequestPending => PermissionStatus.NotDetermined,
        PostPermission.Allowed => PermissionStatus.Authorized,
        PostPermission.Denied or PostPermission.DeniedDontAskAgain or PostPermission.NotificationsBlockedForApp => PermissionStatus.Denied,
        _ => throw new ArgumentOutOfRangeException(nameof(status), status, null),
    };
}

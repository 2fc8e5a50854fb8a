using Engine;
using Kestrune.Logging;

namespace Kestrune.PushNotifications;

/// <summary>Sends token and permission whenever they differ from what was sent last in this run. The token is never logged.</summary>
public sealed class PushTokenSender(IPushNotificationsProxy proxy, ILogger logger) : IPushTokenSender
{
    (string? Token, PermissionStatus Status) sent = (null, PermissionStatus.NotDetermined);

    public void SendPushToken(string? pushToken, PermissionStatus permissionStatus)
    {
        if (sent == (pushToken, permissionStatus)) return;
        sent = (pushToken, permissionStatus);
        logger.Info?.Log($"Sending push token, permission status: {permissionStatus}");
        var os = RunningGame.Current.Device.OperatingSystem;
        proxy.SendPushTokenRequest(proxy.AppId, proxy.InstallId, pushToken, permissionStatus.ToString(), os, proxy.BuildVariant);
    }
}

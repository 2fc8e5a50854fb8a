namespace Kestrune.PushNotifications;

/// <summary>Tells the token service how this device can be reached, and whether it may be.</summary>
public interface IPushTokenSender
{
    void Init()
    {
    }

    void SendPushToken(string? pushToken, PermissionStatus permissionStatus);
}

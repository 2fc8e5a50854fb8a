namespace Kestrune.PushNotifications;

/// <summary>What the player has said to notifications.</summary>
public enum PermissionStatus
{
    NotDetermined = 0,
    Denied = 1,
    Authorized = 2,
    Provisional = 3,
    Ephemeral = 4,
}

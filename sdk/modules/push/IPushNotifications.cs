namespace Kestrune.PushNotifications;

/// <summary>Messages that reach the player while the game is away.</summary>
public interface IPushNotifications
{
    /// <summary>Told of every message that the player opens; a new subscriber hears at once of the last one.</summary>
    event Action<NotificationData>? OnPushNotificationOpened;

    PermissionStatus PermissionStatus { get; }

    void Init();

    /// <summary>Asks the player, and tells whether notifications are allowed now.</summary>
    Task<bool> AskForPermissionsAsync();

    /// <summary>Shows the page on which the player can allow what was denied.</summary>
    void OpenNativeNotificationSettings();
}

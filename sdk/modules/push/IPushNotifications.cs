namespace Kestrune.PushNotifications;

/// <summary>Messages that reach the player while the game is away.</summary>
public interface IPushNotifications
{
    /// <summary>Told of every message that the player opens; a new subscriber hears at once of the last one.</summary>
    event Action<NotificationData>? OnPushNotificationOpened;

    void Init();
}

namespace Kestrune.PushNotifications;

/// <summary>Messages that reach the player while the game is away, from a server or from the game itself.</summary>
public interface IPushNotifications
{
    /// <summary>Raised for every message that the player opens. A new subscriber gets the last one at once.</summary>
    event Action<NotificationData>? OnPushNotificationOpened;

    event Action<PermissionStatus>? OnPermissionStatusChanged;

    string? PushToken { get; }

    string? UserId { get; }

    PermissionStatus PermissionStatus { get; }

    void Init();

    /// <summary>Names all categories of the game's own notifications; earlier ones that are not among them go.</summary>
    void SetupCategories(IEnumerable<CategoryRequest>? categories);

    /// <summary>The ids by which the notifications can be cancelled.</summary>
    string[] ScheduleNotification(NotificationRequest request, NotificationTimeRequest timeRequest);

    /// <inheritdoc cref="ScheduleNotification(NotificationRequest, NotificationTimeRequest)"/>
    string[] ScheduleNotification(NotificationRequest request, DateTime fireDate) =>
        ScheduleNotification(request, new NotificationTimeRequest(fireDate));

    void Cancel(string id);

    void CancelAll();

    /// <summary>Asks the player, and tells whether notifications are allowed now.</summary>
    Task<bool> AskForPermissionsAsync();

    /// <summary>Shows the page on which the player can allow what was denied.</summary>
    void OpenNativeNotificationSettings() => NativeNotificationSettings.Open();
}

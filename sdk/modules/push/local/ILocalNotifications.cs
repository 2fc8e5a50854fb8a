namespace Kestrune.PushNotifications;

/// <summary>Notifications that the game leaves with the system for later.</summary>
public interface ILocalNotifications
{
    event Action<NotificationData>? OnNotificationOpened;

    event Action<NotificationData>? OnNotificationReceived;

    void Init();

    void SetupCategories(IEnumerable<CategoryRequest>? categories);

    string[] ScheduleNotification(NotificationRequest request, NotificationTimeRequest timeRequest);

    void Cancel(string id);

    void CancelAll();
}

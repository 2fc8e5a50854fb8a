/*
 * Fulfils ILocalNotifications without using the system: events drop their handlers, scheduling
 * returns no ids, and cancelling does nothing. Only the categories are remembered.
 */
namespace Kestrune.PushNotifications;

/// <summary>For builds without notifications: nothing is scheduled.</summary>
public sealed class DummyLocalNotifications : ILocalNotifications
{
    public event Action<NotificationData>? OnNotificationOpened
    {
        add { }
        remove { }
    }

    public event Action<NotificationData>? OnNotificationReceived
    {
        add { }
        remove { }
    }

    public IReadOnlyList<CategoryRequest> Categories { get; private set; } = [];

    public void Init()
    {
    }

    /// <summary>
    /// Each call replaces the former list with a new one, and null empties it.
    /// </summary>
    public void SetupCategories(IEnumerable<CategoryRequest>? categories) => Categories = [.. categories ?? []];

    public string[] ScheduleNotification(NotificationRequest request, NotificationTimeRequest timeRequest) => [];

    public void Cancel(string id)
    {
    }

    public void CancelAll()
    {
    }
}

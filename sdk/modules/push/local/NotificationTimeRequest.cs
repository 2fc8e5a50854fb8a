namespace Kestrune.PushNotifications;

/// <summary>When a notification comes, and how often.</summary>
public readonly record struct NotificationTimeRequest
{
    public const int MaximumAvailableNotificationsCount = 50;

    /// <summary>Once.</summary>
    public NotificationTimeRequest(DateTime fireDate)
        : this(fireDate, TimeSpan.Zero, showCount: 1)
    {
    }

    /// <summary>Again and again, until it is cancelled.</summary>
    public NotificationTimeRequest(DateTime fireDate, TimeSpan repeatInterval) => (FireDate, RepeatInterval) = (fireDate, repeatInterval);

    /// <summary>A series of at least one.</summary>
    public NotificationTimeRequest(DateTime fireDate, TimeSpan repeatInterval, int showCount)
        : this(fireDate, repeatInterval) => ShowCount = Math.Clamp(showCount, 1, MaximumAvailableNotificationsCount);

    public DateTime FireDate { get; }

    public TimeSpan RepeatInterval { get; }

    public int ShowCount { get; }

    public bool IsRepeatable => ShowCount == 0;
}

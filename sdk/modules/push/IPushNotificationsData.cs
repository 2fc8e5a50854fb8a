namespace Kestrune.PushNotifications;

/// <summary>What the push module keeps from one start to the next.</summary>
public interface IPushNotificationsData
{
    List<string> RegisteredCategoryIds { get; set; }

    bool PermissionWasRequested { get; set; }

    string? PushToken { get; set; }
}

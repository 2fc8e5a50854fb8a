namespace Kestrune.PushNotifications;

/// <summary>A kind of notification, as the system's settings list it.</summary>
public sealed record CategoryRequest(string CategoryId)
{
    public string CategoryName { get; init; } = CategoryId;

    public string CategoryDescription { get; init; } = CategoryId;

    public bool ShowInForeground { get; init; }

    public bool ShowBadge { get; init; } = true;
}

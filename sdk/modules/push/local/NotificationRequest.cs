namespace Kestrune.PushNotifications;

/// <summary>What a notification says and carries. Not every system shows all of it.</summary>
public sealed record NotificationRequest(string CategoryId, string Title, string Body)
{
    public string? Subtitle { get; init; }

    public Dictionary<string, object?>? Payload { get; init; }

    public bool ShowBadge { get; init; } = true;

    public string? LargeIconId { get; init; }

    public string? SmallIconId { get; init; }

    public bool ShowInForeground { get; init; }

    public string? BigPicturePath { get; init; }
}

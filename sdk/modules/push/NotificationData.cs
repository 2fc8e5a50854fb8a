namespace Kestrune.PushNotifications;

/// <summary>A notification that has arrived or was opened, with what it carries.</summary>
public sealed record NotificationData(string NotificationId, string? CategoryId, Dictionary<string, object?> Payload);

namespace Kestrune.PushNotifications;

public sealed record NotificationData(string NotificationId, string? CategoryId, Dictionary<string, object?> Payload);

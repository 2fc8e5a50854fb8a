namespace Platform;

/// <summary>A kind of notification. One that is sent on no known channel is not shown.</summary>
public sealed record NotificationChannel(string Id, string? Name, string? Description, bool HighImportance, bool CanShowBadge, bool EnableVibration);

namespace Kestrune.Analytics.Events;

/// <summary>The player allowed notifications.</summary>
[KestruneAnalyticsEvent(EventNames.PushNotificationPermissionAuthorizedEvent, EventCategories.PushNotification)]
public sealed record PushNotificationPermissionAuthorizedEvent;

namespace Kestrune.Analytics.Events;

/// <summary>The player forbade notifications.</summary>
[KestruneAnalyticsEvent(EventNames.PushNotificationPermissionDeniedEvent, EventCategories.PushNotification)]
public sealed record PushNotificationPermissionDeniedEvent;

/*
 * Carries the caller's template_id beside the same two fixed texts as PushNotificationOpenedEvent,
 * so the event name tells them apart.
 */
namespace Kestrune.Analytics.Events;

/// <summary>A notification arrived.</summary>
[KestruneAnalyticsEvent(EventNames.PushNotificationReceivedEvent, EventCategories.PushNotification)]
public sealed record PushNotificationReceivedEvent(string? template_id)
{
    public readonly string argument_type = "type";
    public readonly string screen_name = "Notification";
}

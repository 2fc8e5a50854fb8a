/*
 * Pairs the template_id that the caller gives with two fields whose text is the same in each
 * instance.
 */
namespace Kestrune.Analytics.Events;

/// <summary>The player opened a notification.</summary>
[KestruneAnalyticsEvent(EventNames.PushNotificationOpenedEvent, EventCategories.PushNotification)]
public sealed record PushNotificationOpenedEvent(string? template_id)
{
    public readonly string argument_type = "type";
    public readonly string screen_name = "Notification";
}

/*
 * Turns what happens to notices, push notifications and deep links into records for Send.
 */
using Kestrune.Analytics.Events;
using Kestrune.Deeplinks.Analytics;

namespace Kestrune.Analytics;

/// <content>The events of notices, notifications and links.</content>
public partial interface IAnalytics
{
    void SendNoticeHandledEvent(int noticeId, string? noticeType) => Send(new NoticeHandledEvent(noticeId, noticeType));

    void SendPushNotificationOpenedEvent(string? templateId) => Send(new PushNotificationOpenedEvent(templateId));

    /// <summary>
    /// Consent and refusal are separate events without data, not one event with a flag, so the
    /// caller has to choose the method by the player's answer.
    /// </summary>
    void SendPushNotificationPermissionAuthorizedEvent() => Send(new PushNotificationPermissionAuthorizedEvent());

    void SendPushNotificationPermissionDeniedEvent() => Send(new PushNotificationPermissionDeniedEvent());

    void SendPushNotificationReceivedEvent(string? templateId) => Send(new PushNotificationReceivedEvent(templateId));

    void SendDeepLinkOpenedEvent(string? details, string? screenName) => Send(new DeepLinkOpenedEvent(details, screenName));
}

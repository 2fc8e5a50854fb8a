/*
 * Stands between the game and the parts that deal with permission, local and remote notifications.
 * Init attaches handlers to each part and starts it; from then on their events flow through the
 * private handlers, which report to analytics, inform the game and pass token changes to the
 * sender. The token follows the permission: a refusal sends null in its place, and an
 * authorization sends the stored one again. Calls for scheduling, cancelling and categories go
 * straight to the local part.
 */
using KestRune;
using Kestrune.Analytics;

namespace Kestrune.PushNotifications;

/// <summary>Joins permission, remote and local notifications, reports what they hear, and keeps the token service up to date.</summary>
public sealed class PushNotifications(
    IAnalytics? analytics,
    IPushNotificationsPermissions permissions,
    IRemotePushNotifications remote,
    ILocalNotifications local,
    IPushTokenSender pushTokenSender,
    Logging.ILogger logger) : IPushNotifications
{
    public const string TemplateIdKey = "template_id";

    Action<NotificationData>? opened;
    /// <summary>
    /// Kept for handlers that are added after the notification was opened.
    /// </summary>
    NotificationData? lastOpened;

    public event Action<NotificationData>? OnPushNotificationOpened
    {
        add
        {
            opened += value;
            // A game started by a tapped notification may subscribe only after Init has reported
            // it, so each new handler is given the last opened one at once. It is not cleared
            // afterwards, so a second handler receives it too.
            if (lastOpened != null) value?.Invoke(lastOpened);
        }

        remove => opened -= value;
    }

    public event Action<PermissionStatus>? OnPermissionStatusChanged;

    public string? PushToken => remote.PushToken;

    public string? UserId => remote.UserId;

    public PermissionStatus PermissionStatus => permissions.PermissionStatus;

    /// <summary>
    /// Handlers are attached before each part's own Init, because those calls can raise events at
    /// once: a permission changed while the game was closed, or a notification already opened.
    /// Attached later, they would miss these.
    /// </summary>
    public void Init()
    {
        // A game that listens from its first moment has made this module before the analytics module.
        analytics ??= SDKCore.GetModule<IAnalytics>();
        logger.Info?.Log("Init in progress");
        pushTokenSender.Init();
        remote.OnPushTokenChanged += OnPushTokenChanged;
        permissions.PermissionStatusChanged += PermissionObserver;
        permissions.Init();

        local.OnNotificationReceived += HandleNotificationReceived;
        local.OnNotificationOpened += HandleNotificationOpened;
        local.Init();

        remote.OnPushNotificationReceived += HandleNotificationReceived;
        remote.OnPushNotificationOpened += HandleNotificationOpened;
        remote.Init();

        // A refusal has withdrawn the token, and a new start must not hand it in again.
        pushTokenSender.SendPushToken(PermissionStatus == PermissionStatus.Denied ? null : PushToken, PermissionStatus);
    }

    public void SetupCategories(IEnumerable<CategoryRequest>? categories) => local.SetupCategories(categories);

    public string[] ScheduleNotification(NotificationRequest request, NotificationTimeRequest timeRequest) =>
        local.ScheduleNotification(request, timeRequest);

    public void Cancel(string id) => local.Cancel(id);

    public void CancelAll() => local.CancelAll();

    public async Task<bool> AskForPermissionsAsync()
    {
        logger.Info?.Log("Request notification permission");
        // Provisional and Ephemeral also give false here, as only Authorized counts as a yes.
        return await permissions.RequestPermission() == PermissionStatus.Authorized;
    }

    /// <summary>
    /// Gives null when the payload has no such key or holds null under it.
    /// </summary>
    static string? TemplateIdOf(NotificationData notification) => notification.Payload.GetValueOrDefault(TemplateIdKey)?.ToString();

    void OnPushTokenChanged(string? token)
    {
        // A token that arrives during a refusal is not sent. The remote part has stored it by
        // then, so PermissionObserver can send it once the status becomes Authorized.
        if (PermissionStatus != PermissionStatus.Denied) pushTokenSender.SendPushToken(token, PermissionStatus);
    }

    void PermissionObserver(PermissionStatus status)
    {
        logger.Info?.Log($"Permission status changed to {status}");
        OnPermissionStatusChanged?.SafeInvoke(status);
        // Other statuses reach the game's handlers above but cause no analytics event and no
        // request from here.
        if (status == PermissionStatus.Denied)
        {
            analytics?.SendPushNotificationPermissionDeniedEvent();
            pushTokenSender.SendPushToken(null, status);
        }
        else if (status == PermissionStatus.Authorized)
        {
            analytics?.SendPushNotificationPermissionAuthorizedEvent();
            pushTokenSender.SendPushToken(PushToken, status);
        }
    }

    void HandleNotificationOpened(NotificationData notification)
    {
        logger.Info?.Log("Push Notification Opened.");
        analytics?.SendPushNotificationOpenedEvent(TemplateIdOf(notification));
        lastOpened = notification;
        opened?.SafeInvoke(notification);
    }

    void HandleNotificationReceived(NotificationData notification)
    {
        // The local part reports arrivals without checking permission, so the check is made here;
        // opened notifications are reported whatever the status.
        if (PermissionStatus is not (PermissionStatus.Authorized or PermissionStatus.Provisional)) return;
        logger.Info?.Log("Push Notification Received");
        analytics?.SendPushNotificationReceivedEvent(TemplateIdOf(notification));
    }
}

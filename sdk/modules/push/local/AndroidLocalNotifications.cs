/*
 * Schedules notifications through the system's center and turns the center's events and intents
 * into NotificationData. Opened notifications are found by looking at the last intent, once in
 * Init and again whenever the game regains focus, while arrivals come through the center's event.
 * Payloads travel as JSON text inside the notification and are read back on the way in. The ids of
 * registered channels are stored through the proxy, so that a later setup can delete those no
 * longer wanted.
 */
using System.Globalization;
using KestRune;
using Newtonsoft.Json;
using Platform;

namespace Kestrune.PushNotifications;

/// <summary>Leaves notifications with the system's center, and reports those that come or that the player opens.</summary>
public sealed class AndroidLocalNotifications(IPushNotificationsProxy proxy, Logging.ILogger logger) : ILocalNotifications
{
    /// <summary>Messages from a server fall back on it, so it is never deleted.</summary>
    public const string DefaultRemoteChannelId = "fcm_fallback_notification_channel";

    const int WithoutId = -1;

    /// <summary>
    /// Id of the last notification reported as opened. It keeps one intent from being reported at
    /// every focus, and an opened notification from being reported as received as well.
    /// </summary>
    int previousNotificationId;

    public event Action<NotificationData>? OnNotificationOpened;

    public event Action<NotificationData>? OnNotificationReceived;

    static NotificationCenter Center => NotificationCenter.Current;

    public void Init()
    {
        Center.Received += HandleNotificationReceived;
        proxy.ApplicationFocusEvent += OnApplicationFocus;
        // Reports a notification that was opened before Init, so subscribers must be attached by
        // now.
        CheckPushWasOpened();
    }

    public void SetupCategories(IEnumerable<CategoryRequest>? categories)
    {
        // Null and an empty list are both refused, which leaves the registered channels as they
        // were.
        if (categories?.ToList() is not { Count: > 0 } wanted)
        {
            logger.Error?.Log("You should specify at least one category");
            return;
        }

        var data = proxy.GetPushNotificationsData();
        var ids = wanted.ConvertAll(static category => category.CategoryId);
        // Compares with the ids stored by the previous call. With a and b stored and b and c
        // wanted, a is deleted, b and c are registered, and b and c are stored for next time.
        foreach (var gone in data.RegisteredCategoryIds.Except([.. ids, DefaultRemoteChannelId])) Center.DeleteChannel(gone);
        foreach (var category in wanted)
        {
            Center.RegisterChannel(new(
                category.CategoryId, category.CategoryName, category.CategoryDescription, category.ShowInForeground, category.ShowBadge, true));
        }

        // Replaced only after the comparison above, which needs the former ids.
        data.RegisteredCategoryIds = ids;
        proxy.SetPushNotificationsData(data);
    }

    /// <summary>
    /// A repeating request becomes one notification with one id, and the system repeats it. A
    /// series becomes separate notifications: a count of 3 from 10:00 with an interval of one hour
    /// gives 10:00, 11:00 and 12:00, with three ids, each of which must be cancelled by itself.
    /// </summary>
    public string[] ScheduleNotification(NotificationRequest request, NotificationTimeRequest timeRequest) => timeRequest.IsRepeatable
        ? [Schedule(request, timeRequest.FireDate, timeRequest.RepeatInterval)]
        : [.. Enumerable.Range(0, timeRequest.ShowCount).Select(i => Schedule(request, timeRequest.FireDate + (i * timeRequest.RepeatInterval)))];

    public void Cancel(string id)
    {
        // Ids handed out by ScheduleNotification are numbers written as text, so they parse here;
        // other text is logged and cancels nothing.
        if (int.TryParse(id, CultureInfo.InvariantCulture, out var number)) Center.Cancel(number);
        else logger.Error?.Log(
            $"Failed to cancel notification with id '{id}'. Please use int parsable identifiers to cancel notifications on android");
    }

    public void CancelAll() => Center.CancelAll();

    static string Schedule(NotificationRequest request, DateTime fireTime, TimeSpan? repeatInterval = null)
    {
        // Those of one frame differ only by chance, and a second one with the same id would replace the first.
        var id = NotificationUtils.GetRandomNotificationId();
        while (Center.Scheduled.Any(other => other.Id == id)) id++;

        // The payload goes along as JSON in IntentData, from which ConvertFrom rebuilds it. Values
        // must therefore survive being serialized.
        Center.Send(new(id, request.CategoryId, request.Title, request.Body, fireTime)
        {
            RepeatInterval = repeatInterval,
            SmallIcon = request.SmallIconId,
            LargeIcon = request.LargeIconId,
            Number = request.ShowBadge ? 1 : 0,
            IntentData = request.Payload == null ? null : JSON.Serialize(request.Payload),
        });
        // The invariant culture matches the parsing in Cancel, so the text leads back to the same
        // number.
        return id.ToString(CultureInfo.InvariantCulture);
    }

    void OnApplicationFocus(bool hasFocus)
    {
        if (!hasFocus) return;
        CheckPushWasOpened();
        Center.CancelDisplayed(WithoutId);
    }

    void CheckPushWasOpened()
    {
        // Without an intent, or with the one already reported, there is nothing to do.
        if (Center.LastIntent is not { } intent || intent.Id == previousNotificationId) return;
        OnNotificationOpened?.Invoke(ConvertFrom(intent));
        previousNotificationId = intent.Id;
        Center.Cancel(intent.Id);
    }

    void HandleNotificationReceived(LocalNotification intent)
    {
        if (intent.Id != previousNotificationId) OnNotificationReceived?.Invoke(ConvertFrom(intent));
    }

    /// <summary>
    /// Unreadable data is logged and gives an empty payload, so the notification is still reported
    /// with its id and channel.
    /// </summary>
    NotificationData ConvertFrom(LocalNotification intent)
    {
        Dictionary<string, object?>? payload = null;
        try
        {
            payload = JSON.Deserialize<Dictionary<string, object?>>(intent.IntentData ?? "");
        }
        catch (JsonException error)
        {
            logger.LogUnreadableIntent(intent.IntentData, error);
        }

        return new(intent.Id.ToString(CultureInfo.InvariantCulture), intent.Channel, payload ?? []);
    }
}

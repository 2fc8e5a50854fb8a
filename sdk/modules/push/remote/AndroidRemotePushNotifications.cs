/*
 * Obtains the push token and receives server messages through a callbacks component placed in the
 * scene. A received token is stored through the proxy and then announced, and a failed request is
 * repeated a few times with growing pauses. Messages that arrive are passed on only while
 * permission is Authorized. Opened ones are found by reading the manager's last intent, in Init
 * and at each return of focus, and are reported once per id.
 */
using System.Globalization;
using Engine;
using KestRune;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Platform;

namespace Kestrune.PushNotifications;

/// <summary>Gets the token from the system and keeps it, and reads the messages that arrive or that the player has opened.</summary>
public sealed class AndroidRemotePushNotifications(
    IPushNotificationsProxy proxy, IPushNotificationsPermissions permissions, Logging.ILogger logger) : IRemotePushNotifications
{
    const int MostTokenRetries = 3;

    static readonly TimeSpan RetryStep = TimeSpan.FromSeconds(3);

    NotificationManagerCallbacksBehaviour? callbacks;
    /// <summary>
    /// The raw text is compared first, to avoid reading it again; the id then catches a different
    /// text for the same notification.
    /// </summary>
    string? lastIntent;
    int lastNotificationId;
    int requestTokenAttempts;

    public event Action<NotificationData>? OnPushNotificationOpened;

    public event Action<NotificationData>? OnPushNotificationReceived;

    public event Action<string?>? OnPushTokenChanged;

    public string? PushToken
    {
        // Read from the stored data each time, so a token from an earlier run is available before
        // a new one arrives.
        get => proxy.GetPushNotificationsData().PushToken;
        private set
        {
            var data = proxy.GetPushNotificationsData();
            data.PushToken = value;
            proxy.SetPushNotificationsData(data);
        }
    }

    public string? UserId { get; private set; }

    static NotificationManager Manager => NotificationManager.Instance;

    public void Init()
    {
        if (!callbacks.Exists())
        {
            callbacks = new NotificationManagerCallbacksBehaviour();
            // The system addresses the object by name, so the name given here must stay as it is.
            RunningGame.Current.Scenes.First.Add(new SceneObject(nameof(NotificationManagerCallbacksBehaviour), callbacks));
        }

        UserId = proxy.InstallId;
        Manager.OnApplicationFocus(true);
        callbacks.MessageReceived += HandleMessageReceived;
        callbacks.TokenReceived += HandleTokenReceived;
        callbacks.TokenFailedToReceive += HandleTokenFailedToReceive;
        // Requested only after the token handlers are attached, so that the answer finds them.
        Manager.RequestToken();
        proxy.ApplicationFocusEvent += OnApplicationFocus;
        CheckPushWasOpened();
    }

    void OnApplicationFocus(bool hasFocus)
    {
        Manager.OnApplicationFocus(hasFocus);
        if (hasFocus) CheckPushWasOpened();
    }

    // The system gives the same intent at every focus, so it is read, and any error logged, only once.
    void CheckPushWasOpened()
    {
        if (Manager.LastNotificationIntent is not { } intent || intent == lastIntent) return;
        lastIntent = intent;
        var notification = ConvertFrom(intent, out var readId);
        // An intent whose id could not be read is not reported as opened.
        if (readId is not { } id || id == lastNotificationId) return;
        lastNotificationId = id;
        OnPushNotificationOpened?.Invoke(notification);
    }

    /// <summary>Reads a message. After an error it returns what could be read until then.</summary>
    NotificationData ConvertFrom(string json, out int? id)
    {
        id = null;
        string? channel = null;
        Dictionary<string, object?>? payload = null;
        try
        {
            var intent = JSON.Deserialize<JObject>(json) ?? [];
            // With notification_id 7 and channel_id news but no data, the result has id "7",
            // category "news" and an empty payload. Without notification_id the exception goes to
            // the catch below, and the result has id "-1", no category and an empty payload.
            id = (int?)intent["notification_id"] ?? throw new JsonException("There is no notification_id.");
            channel = (string?)intent["channel_id"];
            payload = (intent["data"] as JObject)?["a"]?.ToObject<Dictionary<string, object?>>();
        }
        catch (Exception error)
        {
            logger.LogUnreadableIntent(json, error);
        }

        return new((id ?? -1).ToString(CultureInfo.InvariantCulture), channel, payload ?? []);
    }

    void HandleMessageReceived(string json)
    {
        var status = permissions.PermissionStatus;
        // The id is not needed here, so a message without a readable one is still reported, under
        // "-1".
        if (status == PermissionStatus.Authorized) OnPushNotificationReceived?.Invoke(ConvertFrom(json, out _));
        else logger.Info?.Log($"Skipping OnPushNotificationReceived, permission status: {status}");
    }

    void HandleTokenReceived(string? token)
    {
        // Stored before the event, so handlers that read PushToken already see the new token.
        PushToken = token;
        OnPushTokenChanged?.Invoke(token);
    }

    async void HandleTokenFailedToReceive()
    {
        // The count rises with each failure and is not reset by a success. The waits are 3, 6 and
        // 9 seconds, and a fourth failure ends the attempts.
        if (requestTokenAttempts >= MostTokenRetries) return;
        await RunningGame.Current.Clock.Delay(++requestTokenAttempts * RetryStep);
        Manager.RequestToken();
    }
}

using KestRune;
using KestRune.UI;
using Kestrune.PushNotifications;

namespace Blackjack.PushNotifications;

/// <summary>Takes the player where an opened message leads, and pays what it brings. Messages wait until the game has started.</summary>
public sealed class BlackjackPushNotifications : IDisposable
{
    readonly List<IReadOnlyDictionary<string, object?>> payloads = [];
    readonly List<PushNotificationPayloadHandler> handlers = [];
    readonly IPushNotifications module = SDK.PushNotifications;
    bool initialized;

    public BlackjackPushNotifications() => module.OnPushNotificationOpened += OnPushNotificationOpened;

    /// <summary>The destination of the message that started the game. The rest of that message is discarded.</summary>
    public string? PopOpenPushNotification()
    {
        if (payloads.Find(static payload => payload.ContainsKey(OpenPayloadHandler.OpenInKey)) is not { } opening) return null;
        payloads.Remove(opening);
        return opening[OpenPayloadHandler.OpenInKey] as string;
    }

    public void Initialize(INavigation navigation, DailyChallengeManager dailyChallengeManager)
    {
        handlers.Add(new BonusPayloadHandler(navigation));
        handlers.Add(new OpenPayloadHandler(navigation, dailyChallengeManager));
        initialized = true;
        payloads.ForEach(HandleNotification);
        payloads.Clear();
    }

    public void OnPushNotificationOpened(NotificationData notification)
    {
        if (initialized) HandleNotification(notification.Payload);
        else payloads.Add(notification.Payload);
    }

    public void HandleNotification(IReadOnlyDictionary<string, object?> payload)
    {
        foreach (var handler in handlers) handler.Handle(payload);
    }

    public void Dispose() => module.OnPushNotificationOpened -= OnPushNotificationOpened;
}

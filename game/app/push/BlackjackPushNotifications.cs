using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.PushNotifications;

namespace Blackjack.PushNotifications;

/// <summary>
/// Takes the player where an opened message leads, and pays what it brings. Messages wait until the game has started, and until a move
/// to another table has ended.
/// </summary>
public sealed class BlackjackPushNotifications : IDisposable
{
    const string GiftKey = BonusPayloadHandler.PushNotificationChipsRewardKey;

    readonly List<Opened> payloads = [];
    readonly List<PushNotificationPayloadHandler> handlers = [];
    readonly IPushNotifications module = SDK.PushNotifications;
    bool initialized;

    public BlackjackPushNotifications()
    {
        foreach (var ticket in WaitingGifts.Tickets)
        {
            payloads.Add(new(new Dictionary<string, object?> { [GiftKey] = WaitingGifts.GiftOf(ticket) }, ticket));
        }

        module.OnPushNotificationOpened += OnPushNotificationOpened;
    }

    /// <summary>The destination of the message that started the game. The rest of that message is discarded.</summary>
    public string? PopOpenPushNotification()
    {
        if (payloads.Find(static opened => opened.Payload.ContainsKey(OpenPayloadHandler.OpenInKey)) is not { } opening) return null;
        payloads.Remove(opening);
        return opening.Payload[OpenPayloadHandler.OpenInKey] as string;
    }

    public void Initialize(INavigation navigation, DailyChallengeManager dailyChallengeManager)
    {
        handlers.Add(new BonusPayloadHandler(navigation));
        handlers.Add(new OpenPayloadHandler(navigation, dailyChallengeManager));
        initialized = true;
        HandleWaitingPayloads().Forget();
    }

    public void OnPushNotificationOpened(NotificationData notification)
    {
        // Before the game has started, a message that leads somewhere brings no gift.
        var payload = notification.Payload;
        var onlyLeads = !initialized && payload.ContainsKey(OpenPayloadHandler.OpenInKey);
        payloads.Add(new(payload, !onlyLeads && payload.GetValueOrDefault(GiftKey) is string gift ? WaitingGifts.Add(gift) : null));
        if (initialized) HandleWaitingPayloads().Forget();
    }

    public void HandleNotification(IReadOnlyDictionary<string, object?> payload)
    {
        foreach (var handler in handlers) handler.Handle(payload);
    }

    public void Dispose() => module.OnPushNotificationOpened -= OnPushNotificationOpened;

    async Task HandleWaitingPayloads()
    {
        while (true)
        {
            await BlackjackApplication.Instance.WaitForEndOfMove();
            if (payloads is not [var next, ..]) return;
            payloads.RemoveAt(0);
            if (next.GiftTicket is { } ticket) WaitingGifts.Redeem(ticket, () => HandleNotification(next.Payload));
            else HandleNotification(next.Payload);
        }
    }

    sealed record Opened(IReadOnlyDictionary<string, object?> Payload, string? GiftTicket);
}

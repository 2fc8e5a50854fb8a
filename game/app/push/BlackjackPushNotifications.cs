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
    const string WaitingGiftsSetting = "Blackjack_WaitingGifts";
    const string GiftKey = BonusPayloadHandler.PushNotificationChipsRewardKey;

    readonly List<IReadOnlyDictionary<string, object?>> payloads = [];
    readonly List<PushNotificationPayloadHandler> handlers = [];
    readonly IPushNotifications module = SDK.PushNotifications;
    bool initialized;

    public BlackjackPushNotifications()
    {
        foreach (var gift in WaitingGifts) payloads.Add(new Dictionary<string, object?> { [GiftKey] = gift });
        module.OnPushNotificationOpened += OnPushNotificationOpened;
    }

    /// <summary>A message cannot be opened twice, so its gift has to outlast a start that never gets as far as showing it.</summary>
    static string[] WaitingGifts
    {
        get => StoredSettingsEx.GetObject<string[]?>(WaitingGiftsSetting, null) ?? [];
        set
        {
            if (value.SequenceEqual(WaitingGifts)) return;
            StoredSettingsEx.SetObject(WaitingGiftsSetting, value);
            RunningGame.Current.Settings.Save();
        }
    }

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
        HandleWaitingPayloads().Forget();
    }

    public void OnPushNotificationOpened(NotificationData notification)
    {
        payloads.Add(notification.Payload);
        if (initialized) HandleWaitingPayloads().Forget();
        KeepWaitingGifts();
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

            // From here on the profile keeps its gift.
            KeepWaitingGifts();
            HandleNotification(next);
        }
    }

    /// <summary>Before the game has started, a message that leads somewhere brings no gift.</summary>
    void KeepWaitingGifts() => WaitingGifts =
    [
        .. payloads.Where(payload => initialized || !payload.ContainsKey(OpenPayloadHandler.OpenInKey))
            .Select(static payload => payload.GetValueOrDefault(GiftKey)).OfType<string>(),
    ];
}

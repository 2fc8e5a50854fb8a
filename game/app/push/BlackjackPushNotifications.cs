using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.PushNotifications;

namespace Blackjack.PushNotifications;

/// <summary>Takes the player where an opened message leads, and pays what it brings. Messages wait until the game has started.</summary>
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

        // From here on the profile keeps them.
        WaitingGifts = [];
        payloads.ForEach(HandleNotification);
        payloads.Clear();
    }

    public void OnPushNotificationOpened(NotificationData notification)
    {
        if (initialized) HandleNotification(notification.Payload);
        else Hold(notification.Payload);
    }

    public void HandleNotification(IReadOnlyDictionary<string, object?> payload)
    {
        foreach (var handler in handlers) handler.Handle(payload);
    }

    public void Dispose() => module.OnPushNotificationOpened -= OnPushNotificationOpened;

    void Hold(IReadOnlyDictionary<string, object?> payload)
    {
        payloads.Add(payload);
        if (payload.GetValueOrDefault(GiftKey) is string gift && !payload.ContainsKey(OpenPayloadHandler.OpenInKey))
        {
            WaitingGifts = [.. WaitingGifts, gift];
        }
    }
}

using KestRune.UI;
using Kestrune.Logging;

namespace Blackjack.PushNotifications;

/// <summary>Shows the gift that a message names. What it is worth stands in the configuration, never in the message.</summary>
sealed class BonusPayloadHandler(INavigation navigation) : PushNotificationPayloadHandler(navigation)
{
    public const string PushNotificationChipsRewardKey = "Free_Chips";

    public override void Handle(IReadOnlyDictionary<string, object?> payload)
    {
        if (payload.GetValueOrDefault(PushNotificationChipsRewardKey) is not string gift) return;
        Log.Info($"[BJ-SYSTEM] Notification chips reward: {gift}");
        var chips = BlackjackConfig.GetChipsRewardValueByNotificationKey(gift);
        if (chips <= 0) return;
        Log.Info($"[BJ-SYSTEM] Notification chips reward: The value for {gift} is {chips}");
        Navigation.Push<PushRewardScreen, PushRewardScreenIntent>(new(chips));
    }
}

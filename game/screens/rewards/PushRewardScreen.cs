using Engine;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Shows the chips that a message brought, and pays them however it is closed.</summary>
public sealed class PushRewardScreen : UIScreen<PushRewardScreenIntent>
{
    public required IShowsText valueLabel;

    public override void OnClose()
    {
        base.OnClose();
        var game = BlackjackApplication.Instance;
        var profile = game.PlayerProfile;

        // Starting over takes unclaimed chips back.
        var chips = Math.Min(Intent.ChipsAmount, profile.UnclaimedReward);
        using (profile.InOneSave())
        {
            profile.UnclaimedReward -= chips;
            game.AddChips(chips, RewardOption.None, visualize: true);
        }

        BlackjackAnalytics.Instance.LogPushNotificationFreeChipsCollected(chips);
        BlackjackAnalytics.Instance.LogCurrencyTransaction("Game_Screen", chips, "other", "daily_bonus");
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        valueLabel.Text = Intent.ChipsAmount.GetDelimiterFormattedNumber();

        // The message cannot be opened again. Should the game end before the gift is collected, the next start pays it.
        BlackjackApplication.Instance.PlayerProfile.AddReward(Intent.ChipsAmount);
    }
}

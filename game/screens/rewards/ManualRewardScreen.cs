/*
 * Reads the amount from the intent both on loading and on closing, so the figure shown is also the
 * sum paid.
 */
using Engine;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Shows chips that the server has granted, and pays them however it is closed.</summary>
public sealed class ManualRewardScreen : UIScreen<ManualRewardScreenIntent>
{
    public required IShowsText valueLabel;

    /// <summary>
    /// Reward must be set, or both loading and closing throw.
    /// </summary>
    long Chips => Intent.UserReward.Reward!.Quantity;

    public override void OnClose()
    {
        base.OnClose();
        var game = BlackjackApplication.Instance;
        // The chips are added in a callback, so the profile, which is given the reward's id,
        // decides whether and when AddChips runs.
        game.PlayerProfile.Receive(Intent.UserReward.Id, () => game.AddChips(Chips, RewardOption.None, visualize: false));
        BlackjackAnalytics.Instance.LogCurrencyTransaction("Game_Screen", Chips, "manual_reward", "manual_reward");
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        valueLabel.Text = Chips.GetDelimiterFormattedNumber();
    }
}

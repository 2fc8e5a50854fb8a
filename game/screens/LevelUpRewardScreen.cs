/*
 * Shows the level reached and pays its reward when the player leaves. Loading takes the reward
 * from the configuration for the level in the intent, fills in the controls and plays the sound.
 * The button and Android's back key both end in OnClickClaim, which pays, closes the screen and
 * then raises Closed.
 */
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Platform.Extra;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Celebrates a new level and pays what it brings.</summary>
public sealed class LevelUpRewardScreen : UIScreen<LevelUpRewardIntent>
{
    const string MaxLevelText = "MAX";

    public required SoundEffectPlayer sfxCommonLevelUp;

    long reward;
    bool decided;

    public event Action<LevelUpRewardScreen>? Closed;

    /// <summary>Takes the reward, if there is one, and closes.</summary>
    public void OnClickClaim()
    {
        // A second press while the screen is closing must not pay again.
        if (decided) return;
        decided = true;
        if (reward > 0)
        {
            BlackjackApplication.Instance.ClaimReward(reward, RewardOption.None, visualize: true);
            BlackjackAnalytics.Instance.LogCurrencyTransaction("Game_Screen", reward, "other", "level_up");
        }

        Close();
        Closed?.Invoke(this);
    }

    public override void OnAndroidBackPressed()
    {
        // Going back counts as claiming, so the reward is not lost.
        if (AndroidBackClosesScreen) OnClickClaim();
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        // A level without data pays nothing: the reward is hidden and the button offers to
        // continue instead.
        reward = BlackjackConfig.GetPlayerLevelData(Intent.Level)?.Reward ?? 0;
        var medal = Object.Find("Level")!.Get<ControlSkin>()!;
        medal.Face = new() { Text = Intent.MaxLevelReached ? MaxLevelText : $"{Intent.Level}", Detail = new Term("Text/LevelUp_Level") };
        Object.Find("Chips")!.Get<CountedReward>()!.Chips = reward;
        Object.Find("Reward")!.Active = reward > 0;
        Object.Find("Claim")!.Get<IShowsText>()!.Text = reward > 0
            ? new Term("Text/LevelUp_Claim").With(TextExtensions.GetDelimiterFormattedNumber(reward))
            : new Term("Text/LevelUp_Continue");
        sfxCommonLevelUp.Play();
    }
}

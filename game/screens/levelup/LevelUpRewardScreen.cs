using System.Globalization;
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Platform.Extra;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Celebrates a new level, says what it opens, and pays what it brings: once, or twice after a video.</summary>
public sealed class LevelUpRewardScreen : UIScreen<LevelUpRewardIntent>
{
    public const string AnimatorQuestBool = "QuestsUnlocked";
    const string MaxLevelText = "MAX";

    public required CountedReward rewardLabel;
    public required IShowsText x1RewardLabel;
    public required IShowsText x2RewardLabel;
    public required ControlSkin levelLabel;
    public required IShowsText newTableUnlockedName;
    public required ControlSkin newTablePicture;
    public required Button adButton;
    public required SceneObject rewardGraphicContainer;
    public required SceneObject rewardButtonsContainer;
    public required SceneObject noRewardButtonsContainer;
    public required SceneObject dcUnlockedContainer;
    public required SceneObject newTableUnlockedContainer;
    public required SceneObject watchAnAdContainer;
    public required SoundEffectPlayer sfxQuestLevelUp;
    public required SoundEffectPlayer sfxCommonLevelUp;

    long reward;
    RegularGameTableConfig? unlockedTable;
    bool decided;
    bool leaving;

    /// <summary>The player has answered, and the screen is gone.</summary>
    public event Action<LevelUpRewardScreen>? Closed;

    public required LevelUpScreenAnimationController QuestLevelUpAnimator { get; init; }

    static BlackjackApplication Application => BlackjackApplication.Instance;

    public void OnClickClaim()
    {
        if (Decide()) ClaimAndLeave(doubled: false);
    }

    public void OnClickContinue()
    {
        if (!Decide()) return;
        Leave();
        FollowUp();
    }

    public void OnClickDoubleChips()
    {
        if (Decide()) Application.BlackjackAds.ShowRewardedVideo(BlackjackAdsPlacements.BonusRewardedPlacement, ClaimAndLeave, reward);
    }

    public override void OnAndroidBackPressed()
    {
        if (!AndroidBackClosesScreen) return;
        if (reward > 0) OnClickClaim();
        else OnClickContinue();
    }

    /// <summary>A move closes this screen without an answer. The chips are paid all the same, but there is no table to show them on.</summary>
    public override void OnClose()
    {
        base.OnClose();
        if (Decide() && reward > 0) Claim(doubled: false, visualize: false);
    }

    /// <summary>The screen animates itself, and nothing waits for that.</summary>
    public override Task StartOpenAnimation() => Task.CompletedTask;

    public override Task StartCloseAnimation() => Task.CompletedTask;

    public override void OnResume()
    {
        base.OnResume();
        if (leaving) Leave();
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        ShowReward();
        ShowNews();
        OnUpdate();

        animator = Get<Animator>()!;
        animator.SetTrigger(AnimatorTriggerOpen);
        animator.SetBool(AnimatorQuestBool, Intent.QuestsUnlocked);
        (Intent.QuestsUnlocked ? sfxQuestLevelUp : sfxCommonLevelUp).Play();
        BackgroundMusic.Instance.StepBackForFanfare(seconds: Intent.QuestsUnlocked ? 3.2f : 2.4f);
    }

    protected override void OnUpdate() => adButton.Interactable = SDK.Ads.HasCachedRewardedVideo;

    void ShowReward()
    {
        reward = BlackjackConfig.GetPlayerLevelData(Intent.Level)?.Reward ?? 0;
        rewardLabel.Chips = reward;
        x1RewardLabel.Text = new Term("Text/LevelUp_Claim").With(reward.GetDelimiterFormattedNumber());
        x2RewardLabel.Text = new Term("Text/LevelUp_Double").With((2 * reward).GetDelimiterFormattedNumber());
        var level = Intent.MaxLevelReached ? MaxLevelText : Intent.Level.ToString(CultureInfo.InvariantCulture);
        levelLabel.Face = new() { Text = level, Detail = new Term("Text/LevelUp_Level") };
        rewardGraphicContainer.Active = rewardButtonsContainer.Active = watchAnAdContainer.Active = reward > 0;
        noRewardButtonsContainer.Active = reward <= 0;
    }

    void ShowNews()
    {
        var challenge = Application.DailyChallengeManager;
        dcUnlockedContainer.Active = challenge.DcUnlockedEnabledOnLevelUpPopup;
        if (dcUnlockedContainer.Active) challenge.DailyChallengesProgress.MarkDcUnlockedShownOnLevelUpPopup();

        unlockedTable = BlackjackConfig.TableConfigs?.FirstOrDefault(table => table.UnlockLevel == Intent.Level);
        newTableUnlockedContainer.Active = unlockedTable != null;
        if (dcUnlockedContainer.Active || unlockedTable != null) watchAnAdContainer.Active = false;
        if (unlockedTable == null) return;
        newTableUnlockedName.Text = unlockedTable.LocalizedName;
        newTablePicture.Look = Look.Tiles.Of(Look.TableRoom.Of(unlockedTable.EnvironmentId));
    }

    /// <summary>Only the first press counts, since a video may take long to appear.</summary>
    bool Decide()
    {
        if (decided) return false;
        return decided = true;
    }

    void ClaimAndLeave(bool doubled)
    {
        // The level added the reward only once, so doubling adds it again.
        if (doubled) Application.PlayerProfile.AddReward(reward);
        Leave();
        Claim(doubled, visualize: true, FollowUp);
    }

    void Claim(bool doubled, bool visualize, Action? claimed = null)
    {
        // Starting over, during a video too, has taken the level's chips back.
        var chips = Math.Min(doubled ? 2 * reward : reward, Application.PlayerProfile.UnclaimedReward);
        Application.ClaimReward(chips, doubled ? RewardOption.TwoPiles : RewardOption.None, visualize, claimed);
        if (chips > 0) BlackjackAnalytics.Instance.LogCurrencyTransaction("Game_Screen", chips, "other", "level_up");
    }

    /// <summary>During a video another screen may have opened over this one, or a move may have taken it away.</summary>
    void Leave()
    {
        leaving = true;
        if (Navigation.Stack is not [.., var top] || top != this) return;
        Close();
        Closed?.Invoke(this);
    }

    void FollowUp()
    {
        if (unlockedTable != null) BlackjackApplication.OpenLobby(new(unlockedTable.Position, Unlocking: true));
        else if (TableBannerManager.Instance.Exists()) TableBannerManager.Instance.ShowNextTableBanner();
    }
}

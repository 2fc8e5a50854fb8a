using System.Globalization;
using Engine;

namespace Blackjack;

/// <summary>
/// Shows the way to the next level. When experience brings new levels, it fills up once for each and lets the player take the
/// reward before it goes on.
/// </summary>
public sealed class UIExperienceBar(Animator animator, ControlSkin levels, ControlSkin progress, ControlSkin highlight) : Component
{
    const float FinalFillTime = 1;
    const float LevelFillTime = 0.5f;

    readonly Animator animator = animator;
    readonly ControlSkin levels = levels;
    readonly ControlSkin progress = progress;
    readonly ControlSkin highlight = highlight;
    readonly Queue<int> levelsToAnimate = new();
    PlayerProfile profile = null!;
    int currentLevel;
    Tween? finalFill;
    Action? afterNextPopup;

    /// <summary>True when it starts to fill, false when it has come to rest.</summary>
    public event Action<bool>? XpFillAnimationProgressing;

    /// <summary>From the first new level until its reward, and that of each further one, has been taken.</summary>
    public bool IsCelebrating { get; private set; }

    static QuestManager Quests => BlackjackApplication.Instance.QuestManager;

    public void Initialize(PlayerProfile profile)
    {
        this.profile = profile;
        FillFinalLevel(animated: false);
    }

    public void FillFinalLevel(bool animated)
    {
        ShowLevel(profile.Level, profile.LevelData is { IsMaxLevel: true });
        currentLevel = profile.Level;
        if (!animated) Fill(profile.LevelProgress);
        else finalFill = FillTo(profile.LevelProgress, FinalFillTime).Then(() => XpFillAnimationProgressing?.Invoke(false));
    }

    /// <summary>Follows the player's experience.</summary>
    /// <param name="questUnlockedCallback">Called when the first new level has been celebrated.</param>
    public void UpdateExperienceValue(Action? questUnlockedCallback)
    {
        if (currentLevel == 0) currentLevel = profile.Level;
        if (currentLevel < profile.Level) afterNextPopup = questUnlockedCallback;
        for (var level = currentLevel; level < profile.Level; level++) levelsToAnimate.Enqueue(level);

        // They are under way now; more experience meanwhile must not celebrate them again, and waits for its turn.
        currentLevel = profile.Level;
        if (IsCelebrating) return;
        finalFill?.Stop();
        animator.SetBool(LevelBarMotion.IsCompletelyFilled, false);
        animator.SetTrigger(LevelBarMotion.Open);
        XpFillAnimationProgressing?.Invoke(true);
        AnimateProgress();
    }

    void AnimateProgress()
    {
        IsCelebrating = levelsToAnimate.TryDequeue(out var level);
        if (!IsCelebrating)
        {
            FillFinalLevel(animated: true);
            return;
        }

        var callback = afterNextPopup;
        afterNextPopup = null;
        FillTo(1, LevelFillTime).Then(() =>
        {
            animator.SetBool(LevelBarMotion.IsCompletelyFilled, true);
            var reached = level + 1;
            var isMax = BlackjackConfig.GetPlayerLevelData(reached) is { IsMaxLevel: true };
            ShowRewardPopup(new(reached, Quests.ShouldShowUnlockAnimation, isMax), callback).Forget();
            Quests.MarkUnlockAnimationAsShown();
        });
    }

    async Task ShowRewardPopup(LevelUpRewardIntent reward, Action? callback)
    {
        var popup = BlackjackApplication.Navigation.Push<LevelUpRewardScreen, LevelUpRewardIntent>(reward);
        popup.Closed += OnClosed;
        popup.QuestLevelUpAnimator.OnMedalArriveAtDestination += callback;
        await popup.CloseTask;
        callback?.Invoke();

        void OnClosed(LevelUpRewardScreen closed)
        {
            popup.Closed -= OnClosed;
            animator.SetBool(LevelBarMotion.IsCompletelyFilled, false);
            Fill(0);
            ShowLevel(reward.Level, reward.MaxLevelReached);
            AnimateProgress();
        }
    }

    Tween FillTo(float part, float seconds) => Tweens.Value(this, () => progress.Face.Value, part, seconds, default, Fill);

    void Fill(float part) => progress.Face = highlight.Face = new() { Value = part, OnTable = true };

    void ShowLevel(int level, bool isMax) => levels.Face = levels.Face with
    {
        Text = level.ToString(CultureInfo.InvariantCulture),
        Detail = isMax ? "max" : (level + 1).ToString(CultureInfo.InvariantCulture),
    };
}

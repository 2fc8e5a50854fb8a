/*
 * Drives one row of the list on behalf of QuestsScreen, which decides when things happen.
 * Initialize fills in the texts and the progress that was last seen, and reads the lengths of the
 * clips that the payout waits for. After that SetProgress fills the bar, the trigger methods move
 * the state machine of QuestRowMotion on, and FlyingChipsSequence sends the chips off. The flight
 * itself sets the Complete trigger, when the last chip starts.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>One quest in the list: its title, its bar, its reward, and the chips that fly when it pays.</summary>
public sealed class QuestView : Component
{
    public required Label titleLabel;
    public required Label progressLabel;
    public required Label rewardsLabel;
    public required CanvasGroup rewardsLabelCanvasGroup;
    public required Slider progressSlider;
    public required Animator questItemAnimator;
    public required List<FlyingChip> flyingChips;
    public required Canvas flyingChipsCanvas;
    public required SoundEffectPlayer sfxBarFillPlayer;
    public required SoundEffectPlayer sfxChipEndedFly;
    public required SoundEffectPlayer sfxChipsStartFly;
    public required QuestsAnimationConfig questsAnimationConfig;

    /// <summary>
    /// These names have to match the triggers in QuestRowMotion.Machine.
    /// </summary>
    static readonly int ChipsTransition = AnimatorId.Of("ChipsTransition");
    static readonly int Complete = AnimatorId.Of("Complete");
    static readonly int Tick = AnimatorId.Of("Tick");
    static readonly int Completed = AnimatorId.Of("Completed");

    public FlatTransform RectTransform => Object.Place();

    /// <summary>
    /// The three durations are 0 until Initialize has read them from the clips, so a payout must
    /// not be put together before that.
    /// </summary>
    public float ChipsTransitionDuration { get; private set; }

    public float CompleteDuration { get; private set; }

    public float TickDuration { get; private set; }

    QuestsAnimationConfig Config => questsAnimationConfig;

    public void Initialize(string titleKey, int target, int subTarget, int seenProgress, long reward)
    {
        titleLabel.Text = Quest.Title(titleKey, target, subTarget);
        SetProgressInstant(seenProgress, target);
        rewardsLabel.Text = reward.ToString(CultureInfo.InvariantCulture);

        var clips = questItemAnimator.Clips.ToDictionary(static clip => clip.Name, static clip => clip.Length);
        ChipsTransitionDuration = clips[QuestRowMotion.ChipsTransitionClip];
        CompleteDuration = clips[QuestRowMotion.CompleteClip];
        TickDuration = clips[QuestRowMotion.TickClip];
    }

    public void SetProgressInstant(int progress, int target)
    {
        progressSlider.Value = (float)progress / target;
        progressLabel.Text = string.Create(CultureInfo.InvariantCulture, $"{progress}/{target}");
    }

    /// <summary>
    /// The bar slides first, and the label changes only when it has arrived. When progress equals
    /// target, the amount of the reward fades along with the slide, and the sound of the departing
    /// chips follows.
    /// </summary>
    public Sequence SetProgress(int progress, int target)
    {
        var filling = new Sequence(this)
            .Call(sfxBarFillPlayer.Play)
            .Append(progressSlider.Slide((float)progress / target, Config.ProgressSliderDuration, Ease.InOutCubic));
        if (progress == target) filling.Join(rewardsLabelCanvasGroup.Fade(0, Config.ProgressSliderDuration)).Call(sfxChipsStartFly.Play);
        return filling.Call(() => SetProgressInstant(progress, target));
    }

    /// <summary>
    /// Has to come before SetComplete and SetTick, for the machine accepts those only from the
    /// states that follow.
    /// </summary>
    public void SetChipsTransition() => questItemAnimator.SetTrigger(ChipsTransition);

    public void SetComplete() => questItemAnimator.SetTrigger(Complete);

    public void SetTick() => questItemAnimator.SetTrigger(Tick);

    public void SetCompletedInstant() => questItemAnimator.SetTrigger(Completed);

    /// <summary>Sends the chips to the left end of the target, where its own chip is drawn, one after the other.</summary>
    public void FlyingChipsSequence(FlatTransform target, HapticFeedbackManager haptics)
    {
        // A square at the left end, as wide as the target is high. For a target of 200 by 60 its
        // middle lies 30 from the left edge.
        var end = target.Rect with { Width = target.Rect.Height };
        // The target has another parent, so the point goes through window coordinates into those
        // of the chips' canvas, in which MoveLocal works.
        var destination = new Vector3(flyingChipsCanvas.Object.Place().FromWindow(Vector2.Transform(end.Middle, target.ToWindow)), 0);
        foreach (var (number, chip) in flyingChips.Index())
        {
            // With the default times, the last of five chips starts after 0.32 seconds and arrives
            // after 0.87.
            chip.RectTransform.MoveLocal(destination, Config.FlyingChipMovementDuration, Ease.InOutQuad)
                .After(number * Config.FlyingChipMovementDelay)
                .Started(() => OnChipStarted(number))
                .Then(() => OnChipArrived(number, haptics));
        }
    }

    /// <summary>In the foreground the chips fly over the edge of the list, and over the balance.</summary>
    public void ChangeFlyingChipsSorting(bool isForeground) => flyingChipsCanvas.OverridesOrder = isForeground;

    /// <summary>
    /// Turns off the images and not the objects, since being active already means that a chip has
    /// started. The payout calls this on its steps, with whether the row lies inside the scroll
    /// view.
    /// </summary>
    public void SetChipsVisibility(bool visible)
    {
        foreach (var chip in flyingChips) chip.Image.Enabled = visible;
    }

    public bool IsChipVisible(int number) => flyingChips[number].Image.Enabled;

    void OnChipStarted(int number)
    {
        // By now the reward has been given away entirely, so the row may dim it.
        if (number == flyingChips.Count - 1)
        {
            SetComplete();
            flyingChips[number].Image.Maskable = false;
        }

        flyingChips[number].RectTransform.Object.Active = true;
    }

    void OnChipArrived(int number, HapticFeedbackManager haptics)
    {
        flyingChips[number].RectTransform.ScaleTo(0, Config.FlyingChipScaleDuration, Ease.In);
        // A chip that is hidden because its row is scrolled out of view still shrinks, but makes
        // no sound and no vibration.
        if (!IsChipVisible(number)) return;
        haptics.Trigger("chips_collection_animation");
        sfxChipEndedFly.Play();
    }
}

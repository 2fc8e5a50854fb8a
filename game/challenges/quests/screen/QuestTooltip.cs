/*
 * Shows a toast for completed quests, and lets further ones wait in a queue. ShowQuestComplete
 * adds a quest, and OnUpdate takes the next one out whenever no animation runs and the component
 * is active. PlayQuestCompleteAnimation sets the text, measures it and plays the whole appearance;
 * its last step clears runningAnimation, which frees the way for the next quest. Initialize has to
 * come first, since it stores the haptics and the resting size.
 */
using System.Numerics;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Tells below the top bar of the quests that are completed, one after the other.</summary>
public sealed class QuestTooltip : Component
{
    public required FlatTransform rect;
    public required CanvasGroup canvasGroup;
    public required Label messageText;
    public required SoundEffectPlayer sfxAppear;
    public required Vector2 startStretch;
    public Vector3 startScale = new(0.4f);
    public float appearDuration = 0.25f;
    public float stretchDuration = 0.3f;
    public float waitBeforeDisappear = 2.2f;

    static readonly Term CompletedMask = new("Text/Quests_CompletedMask");

    readonly Queue<Quest> messagesQueue = new();
    HapticFeedbackManager hapticFeedbackManager = null!;
    Vector2 targetSize;
    Sequence? runningAnimation;

    /// <summary>
    /// Reads the size before an animation has changed it; later only the height of it is used.
    /// </summary>
    public void Initialize(HapticFeedbackManager haptics)
    {
        hapticFeedbackManager = haptics;
        targetSize = rect.SizeDelta;
        canvasGroup.Alpha = 0;
    }

    public void ShowQuestComplete(Quest quest)
    {
        // Only waiting quests are compared. The one on show has left the queue already and could
        // be added again.
        if (messagesQueue.Contains(quest)) return;
        messagesQueue.Enqueue(quest);
        OnUpdate();
    }

    /// <summary>
    /// Stops a toast that is still running and takes its place at once, without regard to the
    /// queue. With the default times it lasts 3 seconds: 0.25 to appear, 0.3 to stretch, 2.2 to
    /// wait and 0.25 to fade.
    /// </summary>
    public void PlayQuestCompleteAnimation(string messageTerm, int target, int subTarget)
    {
        runningAnimation?.Stop();
        messageText.Text = CompletedMask.With(Quest.Title(messageTerm, target, subTarget));
        var size = FitMessage();
        (rect.LocalScale, rect.SizeDelta) = (startScale, startStretch);
        runningAnimation = new Sequence(this)
            .Call(sfxAppear.Play)
            .Append(canvasGroup.Fade(1, appearDuration))
            .Join(rect.ScaleTo(1, appearDuration, Ease.OutBack))
            .Call(() => hapticFeedbackManager.Trigger("quests_complete_bar_animation"))
            .Append(rect.Resize(size, stretchDuration))
            .Wait(waitBeforeDisappear)
            .Append(canvasGroup.Fade(0, appearDuration))
            .Call(() => runningAnimation = null);
    }

    public void DebugQuestMessage() => PlayQuestCompleteAnimation("This is a test message!", 0, 0);

    protected override void OnUpdate()
    {
        // The dequeuing stands last, so that a quest leaves the queue only when its turn has
        // really come. While the component is inactive the queue is kept.
        if (!ActiveAndEnabled || runningAnimation != null || !messagesQueue.TryDequeue(out var quest)) return;

        // No toast for a quest whose reward the player has already collected.
        if (!quest.State.Collected) PlayQuestCompleteAnimation(quest.TitleKey, quest.Target, quest.SubTarget);
    }

    /// <summary>Gives the size that the message needs, within the room that the bar has for it, and holds on to the same side.</summary>
    Vector2 FitMessage()
    {
        var words = messageText.Object.Place();
        // The room beside the words: their offset on the left, and half the height on the right.
        // If that makes 77, a text of 200.4 gets 202 and the toast 279.
        var around = words.AnchoredPosition.X + (targetSize.Y / 2);
        var room = ((FlatTransform)rect.Parent!).Size.X;
        words.SizeDelta = new(Math.Min(MathF.Ceiling(messageText.PreferredWidth) + 1, room - around), targetSize.Y);
        // Anchors and pivot go to the side on which the tooltip itself is pinned, so the toast
        // stretches away from that side.
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(Object.Place().Pivot.X, 0.5f);
        return targetSize with { X = words.SizeDelta.X + around };
    }
}

/*
 * Plays the flight of a medal on the level-up screen as one timed sequence. SendMedal, called from
 * an animation, hands the medal to its target, moves it there, sweeps the shine, raises
 * OnMedalArriveAtDestination, fades the medal and last sets the animator's Continue trigger.
 * PlayParticles stands apart and only switches the particles on.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Sends the medal of the quests to their button, before the level's reward is shown. Times in seconds.</summary>
public sealed class LevelUpScreenAnimationController : Component
{
    public const string ContinueTrigger = "Continue";

    public required Transform medalRect;
    public required CanvasGroup medalCanvasGroup;
    public required Transform medalTargetRect;
    public required Animator levelUpAnimator;
    public required SceneObject particles;
    public required Transform shine;
    public Vector3 punchScaleLow = new(0.9f);
    public Vector3 punchScaleHigh = new(1.12f);
    public float scaleDuration = 0.12f;
    public float medalMoveDuration = 0.55f;

    /// <summary>From X to Y.</summary>
    public Vector2 shineMoveFromTo;
    public float shineMoveDuration = 0.6f;
    public float medalFadeDuration = 0.25f;
    public float interval = 0.3f;

    /// <summary>
    /// Raised after the shine and the last two scalings, before the medal fades. With the default
    /// times that is 0.12 + 0.55 + 0.6 + 0.12 + 0.12 = 1.51 seconds in.
    /// </summary>
    public event Action? OnMedalArriveAtDestination;

    /// <summary>Called by the animation.</summary>
    public void SendMedal()
    {
        // With the target as parent, local zero is the target's own origin, so the move below ends
        // there wherever the target stands.
        medalRect.SetParent(medalTargetRect);
        _ = new Sequence(this)
            .Append(medalRect.ScaleTo(punchScaleLow, scaleDuration)).Join(medalRect.ScaleTo(punchScaleHigh, scaleDuration))
            .Append(medalRect.MoveLocal(Vector3.Zero, medalMoveDuration, Ease.InOut))
            .Call(() => shine.Object.Active = true)
            .Append(shine.MoveLocalX(shineMoveFromTo.Y, shineMoveDuration, Ease.InOutQuad).From(shineMoveFromTo.X))
            .Append(medalRect.ScaleTo(punchScaleLow, scaleDuration))
            .Append(medalRect.ScaleTo(Vector3.One, scaleDuration))
            .Call(() => OnMedalArriveAtDestination?.Invoke())
            .Append(medalCanvasGroup.Fade(0, medalFadeDuration))
            .Wait(interval)
            .Call(() => levelUpAnimator.SetTrigger(ContinueTrigger));
    }

    /// <inheritdoc cref="SendMedal"/>
    public void PlayParticles() => particles.Active = true;
}

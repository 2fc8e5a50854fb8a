/*
 * Builds the animation steps that bring the balance in front of a covering screen, make it shine
 * and put it back. The lifted canvas and the dark overlay work as a pair: the overlay hides the
 * change of drawing order, so it must be opaque whenever the order changes. A caller plays
 * MoveToForeground first; AnimateBalance ends with MoveToBackground itself.
 */
using System.Numerics;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>
/// Lifts the balance above a screen's dark veil while chips fly to it. Each step is a sequence that the screen adds to its own.
/// </summary>
public sealed class TopBarBalance : Component
{
    readonly QuestsAnimationConfig questsAnimationConfig = new();

    public required Canvas balanceCanvas;
    public required CanvasGroup darkOverlay;
    public required CanvasGroup pulseGlow;
    /// <summary>
    /// A child of the balance, so its scale multiplies with that of BalanceRectTransform.
    /// </summary>
    public required FlatTransform balanceTextRectTransform;
    public required BaseSoundEffectPlayer sfxGlow;

    public FlatTransform BalanceRectTransform => Object.Place();

    QuestsAnimationConfig Config => questsAnimationConfig;

    /// <summary>
    /// The lift happens while the overlay is still opaque, so the balance looks as dark as before,
    /// and only then does it brighten.
    /// </summary>
    public Sequence MoveToForeground() => new Sequence(this)
        .Call(() => SetForeground(true))
        .Append(darkOverlay.Fade(0, Config.BalanceSortingDuration));

    /// <summary>
    /// The reverse order matters: dropping the canvas before the overlay has darkened would make
    /// the balance jump from bright to veiled.
    /// </summary>
    public Sequence MoveToBackground() => new Sequence(this)
        .Append(darkOverlay.Fade(1, Config.BalanceSortingDuration))
        .Call(() => SetForeground(false));

    /// <summary>Grows, shines and goes back to its place.</summary>
    public Sequence AnimateBalance() => new Sequence(this)
        .Append(BalanceRectTransform.ScaleTo(Config.BalanceAnimationScale, Config.BalanceSortingDuration))
        .Join(balanceTextRectTransform.ScaleTo(Config.BalanceAdditiveScale, Config.BalanceSortingDuration).After(Config.BalanceDelayBeforePunch))
        .Join(PulseGlow())
        .Wait(Config.BalanceDelayBeforeScaleDown)
        .Append(BalanceRectTransform.ScaleTo(1, Config.BalanceSortingDuration))
        .Join(balanceTextRectTransform.ScaleTo(1, Config.BalanceSortingDuration).After(Config.BalanceDelayBeforePunch))
        .Join(MoveToBackground());

    /// <summary>For a screen that goes before its sequence is over.</summary>
    public void PutBack()
    {
        BalanceRectTransform.LocalScale = balanceTextRectTransform.LocalScale = Vector3.One;
        pulseGlow.Object.Active = false;
        // Opaque is the resting value, because MoveToForeground fades from whatever alpha it
        // finds.
        darkOverlay.Alpha = 1;
        SetForeground(false);
    }

    Sequence PulseGlow() => new Sequence(this)
        .Call(() =>
        {
            // Cleared before activation, so that the glow doesn't flash at an alpha left from
            // earlier.
            pulseGlow.Alpha = 0;
            pulseGlow.Object.Active = true;
            sfxGlow.Play();
        })
        .Append(pulseGlow.Fade(1, Config.BalancePulseGlowDuration))
        .Wait(Config.BalanceDelayBeforePunch)
        .Append(pulseGlow.Fade(0, Config.BalancePulseGlowDuration))
        .Call(() => pulseGlow.Object.Active = false);

    void SetForeground(bool inFront)
    {
        darkOverlay.Object.Active = inFront;
        balanceCanvas.OverridesOrder = inFront;
    }
}

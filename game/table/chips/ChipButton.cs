/*
 * Sets the chip's height from two values: the rise, eased towards its target when the button's
 * state changes, and the pressed part, which pulls the chip down from there.
 */
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Raises its chip a little below the pointer, and lowers it as far as it is pressed.</summary>
public sealed class ChipButton(Transform chip) : KestruneButton
{
    const float Rise = 7;

    readonly Transform chip = chip;
    float raised;

    [StartsFresh]
    Tween? rising;

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        var height = state is SelectionState.Highlighted or SelectionState.Pressed ? Rise : 0;
        rising?.Stop();
        if (instant) Raise(height);
        else rising = Tweens.Value(this, () => raised, height, Game.Style.StateFades, default, Raise);
    }

    /// <summary>
    /// Fully raised and half pressed, the chip is at 7 + (-3.5 - 7) * 0.5 = 1.75; fully pressed it
    /// is at -3.5, whatever the rise.
    /// </summary>
    protected override void ShowParts() => chip.LocalPosition = chip.LocalPosition with { Y = float.Lerp(raised, -Rise / 2, PressedPart) };

    void Raise(float height)
    {
        raised = height;
        ShowParts();
    }
}

using Engine;

namespace Blackjack;

/// <summary>Raises its chip a little below the pointer, and lowers it while it is pressed.</summary>
public sealed class ChipButton(Transform chip) : Button
{
    const float Rise = 7;
    const float MoveTime = 0.12f;

    readonly Transform chip = chip;

    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        var height = state switch { SelectionState.Highlighted => Rise, SelectionState.Pressed => -Rise / 2, _ => 0 };
        if (instant) chip.LocalPosition = chip.LocalPosition with { Y = height };
        else chip.MoveLocalY(height, MoveTime);
    }
}

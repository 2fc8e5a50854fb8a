using Engine;

namespace Blackjack;

/// <summary>Fades the row of chips out where more of them follow.</summary>
public sealed class ChipRowEnds(ChipsController chips, ControlSkin ends) : Component
{
    readonly ChipsController chips = chips;
    readonly ControlSkin ends = ends;

    protected override void OnLateUpdate() =>
        ends.Face = ends.Face with { First = !chips.IsLeftChipsAvailable, Last = !chips.IsRightChipsAvailable };
}

using Engine;

namespace Blackjack.Look;

/// <summary>A button that shows its state on a plate of a page.</summary>
public sealed class PageButton(PagePlate plate) : Button
{
    protected override void DoStateTransition(SelectionState state, bool instant) => plate.State = state;
}

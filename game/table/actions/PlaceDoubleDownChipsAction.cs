/*
 * Copies the bet, starts the copy at the player's chips and slides it beside the original,
 * finishing after both moves.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>The bet moves aside, and as many chips again are put beside it.</summary>
public sealed class PlaceDoubleDownChipsAction(HandView handView, Transform playerChipsParent) : BlackjackAction
{
    const float XMoveDistance = 0.025f;

    public override void Execute()
    {
        var stack = handView.ChipStack;
        var added = handView.DuplicateChipStack();
        added.Transform.SetParent(playerChipsParent, keepPlace: false);
        added.Transform.LocalPosition = Vector3.Zero;
        // As a child of the bet, which goes to -0.025, the copy needs an offset of 0.05 to end at
        // 0.025.
        added.Transform.SetParent(stack.Transform);

        new Sequence(handView)
            .Append(stack.MoveLocalX(-XMoveDistance, 0.1f))
            .Append(added.MoveLocal(new(2 * XMoveDistance, 0, 0), 0.5f))
            .Then(FinishExecution);
    }
}

using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>A stack of chips leaves the table.</summary>
public sealed class MoveChipsAction : BlackjackAction
{
    const float MoveTime = 1;

    readonly HandView? handView;
    readonly ChipStack? chipStack;
    readonly Transform finishPoint;

    /// <summary>Takes the stack that the hand has by then.</summary>
    public MoveChipsAction(HandView handView, Transform finishPoint)
    {
        this.handView = handView;
        this.finishPoint = finishPoint;
    }

    public MoveChipsAction(ChipStack chipStack, Transform finishPoint)
    {
        this.chipStack = chipStack;
        this.finishPoint = finishPoint;
    }

    public override void Execute()
    {
        var stack = handView?.ChipStack ?? chipStack!;
        stack.DisableValueDisplaying();
        stack.Transform.SetParent(finishPoint);
        stack.MoveLocal(Vector3.Zero, MoveTime).Then(() => FinishAfter(stack.Object.Destroy));
    }
}

/*
 * Slides a stack to a finish point, destroys it there and then finishes. The stack comes either
 * from a hand or directly, depending on the constructor, so just one of the two fields is set.
 */
using System.Numerics;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>A stack of chips leaves the table.</summary>
public sealed class MoveChipsAction : BlackjackAction
{
    const float MoveTime = 1;

    readonly HandView? handView;
    readonly ChipStack? chipStack;
    readonly Transform finishPoint;
    readonly BaseSoundEffectPlayer soundEffectPlayer;

    /// <summary>Uses whichever stack the hand has when the step runs.</summary>
    public MoveChipsAction(HandView handView, Transform finishPoint, BaseSoundEffectPlayer soundEffectPlayer)
        : this(finishPoint, soundEffectPlayer) => this.handView = handView;

    public MoveChipsAction(ChipStack chipStack, Transform finishPoint, BaseSoundEffectPlayer soundEffectPlayer)
        : this(finishPoint, soundEffectPlayer) => this.chipStack = chipStack;

    MoveChipsAction(Transform finishPoint, BaseSoundEffectPlayer soundEffectPlayer)
    {
        this.finishPoint = finishPoint;
        this.soundEffectPlayer = soundEffectPlayer;
    }

    public override void Execute()
    {
        // A hand given here must have a stack by the time the step runs, since there is no other
        // to fall back on.
        var stack = handView?.ChipStack ?? chipStack!;
        // Covers stacks nested in this one too, such as the chips added by a double down.
        foreach (var shown in stack.Object.GetBelow<ChipStack>()) shown.DisableValueDisplaying();
        stack.Transform.SetParent(finishPoint);
        stack.MoveLocal(Vector3.Zero, MoveTime).Then(() => FinishAfter(stack.Object.Destroy));
        soundEffectPlayer.Play();
    }
}

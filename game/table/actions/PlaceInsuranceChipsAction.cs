using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>The chips for the insurance move to their place.</summary>
public sealed class PlaceInsuranceChipsAction(ChipStack chipStack, Transform insurancePoint) : BlackjackAction
{
    const float MoveTime = 0.5f;

    public override void Execute()
    {
        chipStack.Transform.SetParent(insurancePoint);
        chipStack.MoveLocal(Vector3.Zero, MoveTime).Then(FinishExecution);
    }
}

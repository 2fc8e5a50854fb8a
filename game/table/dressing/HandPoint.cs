using Engine;

namespace Blackjack;

/// <summary>A hand that keeps pointing at something.</summary>
public sealed class HandPoint(Transform pointTarget) : Component
{
    readonly Transform pointTarget = pointTarget;

    protected override void OnUpdate() => Transform.LookAt(pointTarget.Position);
}

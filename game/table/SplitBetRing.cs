using Engine;

namespace Blackjack;

/// <summary>Prints a ring at the place of the second hand while there is one.</summary>
public sealed class SplitBetRing(SceneObject ring) : Component
{
    readonly SceneObject ring = ring;

    protected override void OnLateUpdate() => ring.Active = Transform.ChildCount > 1;
}

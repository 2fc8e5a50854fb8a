using Engine;

namespace Blackjack;

/// <summary>Prints a ring at the place of the second hand, from when the hands part until they are together again.</summary>
public sealed class SplitBetRing(SceneObject ring) : Component
{
    readonly SceneObject ring = ring;

    protected override void OnLateUpdate() => ring.Active = Transform.Parent!.LocalPosition.X < 0;
}

using Engine;

namespace Blackjack;

/// <summary>Turns its object a little at the start, so that things of a kind do not all look the same.</summary>
public sealed class RandomiseYRotation(int maxRandomRangeValue) : Component
{
    protected override void OnStart() =>
        Transform.LocalRotation *= Turn.Degrees(0, Game.Chance.Int(-maxRandomRangeValue, maxRandomRangeValue), 0);
}

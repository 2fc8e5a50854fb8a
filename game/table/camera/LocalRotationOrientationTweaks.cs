using Engine;

namespace Blackjack;

/// <summary>Turns its object one way in tall and another way in wide windows; degrees about the upright axis.</summary>
public sealed class LocalRotationOrientationTweaks(float portraitDegrees, float landscapeDegrees) : OrientationTweaks
{
    protected override void OrientationChanged() =>
        Transform.LocalRotation = Turn.Degrees(0, IsLandscape ? landscapeDegrees : portraitDegrees, 0);
}

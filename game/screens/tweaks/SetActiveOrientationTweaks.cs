namespace Blackjack;

/// <summary>Shows its object in tall windows only, or in wide ones only.</summary>
public sealed class SetActiveOrientationTweaks(SetActiveOrientationTweaks.Mode mode) : OrientationTweaks
{
    readonly Mode mode = mode;

    public enum Mode
    {
        Portrait = 0,
        Landscape = 1,
    }

    protected override void OrientationChanged() => Object.Active = IsLandscape == (mode == Mode.Landscape);
}

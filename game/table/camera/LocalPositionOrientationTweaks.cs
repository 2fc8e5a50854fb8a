using Engine;

namespace Blackjack;

/// <summary>Keeps its object at one of two places, one for tall and one for wide windows.</summary>
public sealed class LocalPositionOrientationTweaks(Transform portraitPosition, Transform landscapePosition, bool active = true) : OrientationTweaks
{
    readonly Transform portraitPosition = portraitPosition;
    readonly Transform landscapePosition = landscapePosition;
    bool active = active;

    public void SetActive(bool isActive)
    {
        active = isActive;
        OrientationChanged();
    }

    protected override void OrientationChanged()
    {
        if (active) Transform.LocalPosition = (IsLandscape ? landscapePosition : portraitPosition).LocalPosition;
    }
}

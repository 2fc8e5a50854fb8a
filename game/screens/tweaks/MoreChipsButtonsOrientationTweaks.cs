using Engine;

namespace Blackjack;

/// <summary>Keeps the buttons that lead to more chips at the right height, and larger in a wide window.</summary>
public sealed class MoreChipsButtonsOrientationTweaks : OrientationTweaks
{
    public float portraitScale = 1;
    public float portraitPosY = 15;
    public float landscapeScale = 1.6f;
    public float landscapePosY = 250;

    protected override void OrientationChanged()
    {
        Transform.LocalScale = new(IsLandscape ? landscapeScale : portraitScale);
        Transform.LocalPosition = new(0, IsLandscape ? landscapePosY : portraitPosY, 0);
    }
}

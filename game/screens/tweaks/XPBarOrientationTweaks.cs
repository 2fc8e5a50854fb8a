using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>Lets a level bar follow its layout in a tall window, and stand free in a wide one.</summary>
public sealed class XPBarOrientationTweaks(SceneObject xpBarContainer) : OrientationTweaks
{
    public int widthInLandscapeMode = 600;

    readonly SceneObject xpBarContainer = xpBarContainer;

    protected override void OrientationChanged()
    {
        xpBarContainer.Get<LayoutElement>()!.IgnoreLayout = IsLandscape;
        if (!IsLandscape) return;
        var place = xpBarContainer.Place();
        place.LocalPosition = Vector3.Zero;
        place.SizeDelta += new Vector2(widthInLandscapeMode - place.Size.X, 0);
    }
}

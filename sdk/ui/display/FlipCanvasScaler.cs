/*
 * Picks one of three reference resolutions for the CanvasScaler on the same object, at the start
 * and after each screen change.
 */
using System.Numerics;
using Engine;

namespace KestRune.UI;

/// <summary>Lays a canvas out for another size when the screen is turned.</summary>
public sealed class FlipCanvasScaler : FollowsScreen
{
    public Vector2 phoneReferenceResolution;
    public Vector2 tabletPortraitReferenceResolution;
    public Vector2 tabletLandscapeReferenceResolution;

    public void ApplyCanvasResolution()
    {
        var screen = ScreenManager.Instance;
        // Width is asked first, so a screen below the diagonal limit gets the phone layout in both
        // orientations.
        Get<CanvasScaler>()!.ReferenceResolution = !screen.IsWideScreen() ? phoneReferenceResolution
            : screen.IsPortraitOrientation() ? tabletPortraitReferenceResolution
            : tabletLandscapeReferenceResolution;
    }

    protected override void OnScreenChanged() => ApplyCanvasResolution();
}

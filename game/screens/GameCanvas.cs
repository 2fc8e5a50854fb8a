using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Makes the game's outermost canvases, which all have the same units and turn with the window.</summary>
static class GameCanvas
{
    public static SceneObject New(string name, Canvas canvas, params ReadOnlySpan<Component> components) =>
        Flat.New(name, [canvas, new CanvasScaler(), Flip(), .. components]);

    static FlipCanvasScaler Flip() => new()
    {
        phoneReferenceResolution = CanvasScaler.Tall,
        tabletPortraitReferenceResolution = CanvasScaler.Tall,
        tabletLandscapeReferenceResolution = CanvasScaler.Wide,
    };
}

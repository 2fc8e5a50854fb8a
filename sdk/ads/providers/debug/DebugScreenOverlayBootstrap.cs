/*
 * Adds the overlay button when CreateOverlay is called with "adoverlay" on the command line, and
 * does nothing without it. The button's component, DebugScreenOverlayDraggableButton, handles taps
 * and drags.
 */
using Engine;

namespace Kestrune.Ads;

/// <summary>With "--adoverlay", puts a button that opens the ads' debug screen above every screen of the game.</summary>
public static class DebugScreenOverlayBootstrap
{
    public static void CreateOverlay()
    {
        if (CommandLineArguments.Get("adoverlay") == null) return;
        var game = RunningGame.Current;
        var button = Controls.New(
            "AdsOverlay", game.Style.Looks.IconButton, new() { Icon = "video" }, new DebugScreenOverlayDraggableButton());
        // One below the debug screen, 25,499 against 25,500, so that an open screen covers the
        // button.
        var canvas = new Canvas { Order = DebugScreenTemplate.Order - 1 };
        var overlay = Flat.New("KestruneAdsDebugScreenOverlay", canvas, new CanvasScaler(), new TouchReceiver());
        game.Scenes.First.Add(overlay.With(ApplyInitialLayout(button, game.Style.IconButtonSize)));
    }

    /// <summary>
    /// The exact value "centerright" puts it on the right; no value, or any other, gives the left.
    /// </summary>
    static SceneObject ApplyInitialLayout(SceneObject button, float size) =>
        button.At(CommandLineArguments.Get("adoverlay_position") == "centerright" ? Flat.Right : Flat.Left, 0, 0, size, size);
}

using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>
/// Gives the tray its place and its chips their size, in wide and in tall windows. While the camera looks at the deal, the
/// tray is out of the picture.
/// </summary>
public sealed class ChipTrayPlace(FlatTransform panel, FlatTransform list, ChipsController chips, CameraStand camera) : OrientationTweaks
{
    // Room at the sides for the buttons, and around the row for half a chip.
    const float WideSides = 240;
    const float WideEnds = 54;
    const float TallEnds = 82;

    // In a tall window everything is larger, the chips too.
    const float TallZoom = 146 / 120f;

    /// <summary>It is gone when the camera has made this part of its way.</summary>
    const float GoneAt = 0.4f;

    readonly FlatTransform panel = panel;
    readonly FlatTransform list = list;
    readonly ChipsController chips = chips;
    readonly CameraStand camera = camera;
    Vector2 home;

    protected override void OrientationChanged()
    {
        if (IsLandscape) Place(WideSides, bottom: 34, height: 176, WideEnds, zoom: 1, chipWidth: 126.5f);
        else Place(Game.Style.Margin, bottom: 184, height: 196, TallEnds, TallZoom, chipWidth: 170);
    }

    protected override void OnLateUpdate()
    {
        var gone = MathF.Min(1, camera.Deal / GoneAt);
        panel.Object.Active = gone < 1;

        // Below it there are buttons in a tall window, and at its sides in a wide one.
        var reach = IsLandscape ? new Vector2(0, -1.2f * (home.Y + panel.Size.Y)) : new(-1.2f * panel.Size.X, 0);
        panel.AnchoredPosition = home + (reach * gone * gone);
    }

    void Place(float sides, float bottom, float height, float ends, float zoom, float chipWidth)
    {
        panel.AnchorMin = Vector2.Zero;
        panel.AnchorMax = Vector2.UnitX;
        panel.Pivot = Vector2.Zero;
        panel.SizeDelta = new(-2 * sides, height);
        home = new(sides, bottom);
        list.Object.Filling(left: ends, right: ends);
        chips.SetElementSize(chipWidth, zoom);
    }
}

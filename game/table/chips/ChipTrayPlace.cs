using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>
/// Gives the tray its place and its chips their size, in wide and in tall windows. While the camera looks at the deal, the
/// tray is out of the picture; at a table without bets, which gives it no camera, it always is.
/// </summary>
public sealed class ChipTrayPlace(FlatTransform panel, FlatTransform list, ChipsController chips, CameraStand? camera) : OrientationTweaks
{
    // Room at the sides for the buttons, and around the row for half a chip.
    const float WideSides = 240;
    const float WideEnds = 46;
    const float TallEnds = 82;

    // In a tall window everything is larger, the chips too.
    const float TallZoom = 146 / 120f;

    /// <summary>The tray is out of sight when the camera has made this fraction of its way.</summary>
    const float GoneAt = 0.4f;

    readonly FlatTransform panel = panel;
    readonly FlatTransform list = list;
    readonly ChipsController chips = chips;
    readonly CameraStand? camera = camera;
    float sides;
    float bottom;
    float ends;
    float chipWidth;

    protected override void OrientationChanged()
    {
        (sides, bottom, ends, chipWidth) = IsLandscape ? (WideSides, 34, WideEnds, 126.5f) : (Game.Style.Margin, 184, TallEnds, 170);
        panel.AnchorMin = panel.AnchorMax = panel.Pivot = Flat.Bottom;
        list.Object.Filling(left: ends - ChipTrayTemplate.Rounding, right: ends - ChipTrayTemplate.Rounding);
        chips.SetElementSize(chipWidth, IsLandscape ? 1 : TallZoom);
    }

    protected override void OnLateUpdate()
    {
        var gone = camera.Exists() ? MathF.Min(1, camera.Deal / GoneAt) : 1;
        panel.Object.Active = gone < 1;

        // No wider than its chips need.
        var room = Object.Place().Size.X;
        var width = MathF.Min(room - (2 * sides), (chips.AvailableChips.Length * chipWidth) + (2 * ends));
        panel.SizeDelta = new(width, IsLandscape ? 176 : 196);

        // Below it there are buttons in a tall window, and at its sides in a wide one.
        var reach = IsLandscape ? new Vector2(0, -1.2f * (bottom + panel.Size.Y)) : new(-0.6f * (room + width), 0);
        panel.AnchoredPosition = new Vector2(0, bottom) + (reach * gone * gone);
    }
}

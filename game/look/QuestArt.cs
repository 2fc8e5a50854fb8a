/*
 * Offers ready looks for the quests, each created once around a static paint method. The methods
 * hold no state and take their measures from the area they are given; only the flying chip also
 * reads its face.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>What only the quests show: the light on a row that pays, its chips, its tick, and the body of their toast.</summary>
static class QuestArt
{
    /// <summary>
    /// The same value as GroupCorner in Rows; changing one alone would round the light differently
    /// from a group of rows.
    /// </summary>
    const float RowCorner = 24;

    public static ControlLook Light { get; } = new(PaintLight);

    public static ControlLook Chip { get; } = new(PaintChip);

    /// <summary>Tumbles through the air; Value is how far it is tipped, 0 to 1.</summary>
    public static ControlLook FlyingChip { get; } = new(PaintFlyingChip) { Reach = 14 };

    public static ControlLook Tick { get; } = new(PaintTick);

    public static ControlLook Toast { get; } = new(PaintToast) { Reach = 32 };

    static void PaintLight(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        canvas.Body(area, RowCorner, Palette.Gold.Faded(0.13f), Palette.Gold.Faded(0.06f));
        canvas.Edge(area, RowCorner, 1.8f, Palette.LightGold.Faded(0.9f));
    }

    static void PaintChip(SKCanvas canvas, SKRect area, in ControlFace face) => canvas.Chip(area.MidX, area.MidY, area.Height);

    static void PaintFlyingChip(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var size = area.Height;
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        // Value 0 turns the chip to -35 degrees, 0.5 leaves it upright and 1 turns it to 35, while
        // its height shrinks from 0.95 to 0.65. Scaling after turning squashes the chip along its
        // own axis, so the flattening tilts with it.
        canvas.RotateDegrees((face.Value * 70) - 35);
        canvas.Scale(1, 0.95f - (face.Value * 0.3f));
        // From back to front: shadow, the chip's thickness peeping out below, then its face.
        canvas.Glow(Surfaces.Box(-size / 2, 5 - (size / 2), size, size), size / 2, 3, Palette.Dark(0.6f));
        canvas.Dot(0, 3, size / 2, Palette.DarkGold);
        canvas.Chip(0, 0, size);
        canvas.Restore();
    }

    static void PaintTick(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // Drawn 1.5 inside, so that half of the 1.6 wide line does not leave the area.
        canvas.Ring(area.MidX, area.MidY, (area.Height / 2) - 1.5f, Palette.LightGold.Faded(0.85f), 1.6f);
        canvas.Icon("tick", area.MidX, area.MidY, area.Height * 0.6f, Palette.LightGold, 2.2f);
    }

    static void PaintToast(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var round = area.Height / 2;
        canvas.Shadow(area, round, 5, 9, 0.5f);
        canvas.Body(area, round, VectorArt.Hex(0x24312C), VectorArt.Hex(0x111917));
        canvas.Edge(area, round, 1.3f, Palette.Hairline(0.8f, 0.7f));
    }
}

using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>
/// Cards with the picture of a place, which fades into their ground: above it on an upright one, at the left of one that lies.
/// A face that is On shows the place locked, with little of its colour and light.
/// </summary>
static class Tiles
{
    public static readonly ControlLook DailyChallenge = With(DeskArt.Paint);

    /// <summary>The brighter hairline of the chosen tile.</summary>
    public static readonly ControlLook Chosen = new(static (SKCanvas canvas, SKRect area, in ControlFace _) =>
        canvas.Edge(area, Corner, 2.6f, Palette.Hairline(1, 1)));

    /// <summary>The icon on a dark disc.</summary>
    public static readonly ControlLook Seal = new(PaintSeal) { Reach = 24 };

    /// <summary>One dot for each of as many pages as Text has letters; Value is the page that is shown.</summary>
    public static readonly ControlLook Dots = new(PaintDots);

    public const float DotStep = 26;
    const float Corner = 28;

    static readonly float[] Locked = [0.3f, 0.26f, 0.05f, 0, -0.02f, 0.12f, 0.42f, 0.06f, 0, -0.015f, 0.12f, 0.27f, 0.22f, 0, -0.01f, 0, 0, 0, 1, 0];

    public static ControlLook Of(TableRoom room) => With(room.Paint);

    static ControlLook With(Action<Brush> picture) => new((SKCanvas canvas, SKRect area, in ControlFace face) =>
    {
        var locked = face.On;
        canvas.Body(area, Corner, VectorArt.Hex(0x1D2924), VectorArt.Hex(0x121A18), VectorArt.Hex(0x0B110F));
        canvas.Inside(area, Corner, _ => Scenery(canvas, area, picture, locked));
        canvas.Edge(area, Corner, 1.3f, Palette.Hairline(0.72f, 0.6f));
    });

    static void Scenery(SKCanvas canvas, SKRect tile, Action<Brush> picture, bool locked)
    {
        var lies = tile.Width > tile.Height;
        var size = lies
            ? new SKSize(Math.Min(tile.Height * 1.24f, tile.Width * 0.44f), tile.Height)
            : new SKSize(tile.Width, Math.Max(tile.Width * Brush.Height / Brush.Width, tile.Height * 0.44f));
        var area = SKRect.Create(tile.Location, size);
        var scale = Math.Max(area.Width / Brush.Width, area.Height / Brush.Height);
        using var colors = locked ? SKColorFilter.CreateColorMatrix(Locked) : null;
        using var layer = new SKPaint { ColorFilter = colors };
        canvas.ClipRect(area);
        canvas.SaveLayer(layer);
        canvas.At(area.MidX - (Brush.Width * scale / 2), area.MidY - (Brush.Height * scale / 2), () => picture(new(canvas)), scale);

        SKColor[] fading = [Palette.Dark(1), Palette.Dark(0.62f), Palette.Dark(0)];
        using var shader = lies
            ? Surfaces.Across(area.Right - (area.Width * 0.3f), area.Right - 1, fading)
            : Surfaces.Down(area.Bottom - (area.Height * 0.2f), area.Bottom - 1, fading);
        using var fade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
        canvas.DrawPaint(fade);
        canvas.Restore();
    }

    static void PaintSeal(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var radius = area.Height / 2;
        canvas.Shadow(area, radius, 4, 7, 0.4f);
        canvas.Body(area, radius, VectorArt.Hex(0x1D2924), VectorArt.Hex(0x0B110F));
        canvas.Edge(area, radius, 1.4f, Palette.Hairline(0.9f, 0.8f));
        canvas.Icon(face.Icon ?? "lock", area.MidX, area.MidY, radius * 0.95f, Palette.LightGold, 1.6f);
    }

    static void PaintDots(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var count = face.Text?.Length ?? 0;
        var step = Math.Min(DotStep, area.Width / count);
        for (var i = 0; i < count; i++)
        {
            var x = area.MidX + ((i - ((count - 1) / 2f)) * step);
            if (i == (int)face.Value) canvas.Body(Surfaces.Box(x - 10, area.MidY - 4, 20, 8), 4, Palette.LightGold);
            else canvas.Dot(x, area.MidY, 4, Palette.Light(0.31f));
        }
    }
}

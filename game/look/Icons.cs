using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Draws the line icons and the small ornaments.</summary>
static class Icons
{
    /// <summary>Draws an icon around a place. The line is measured on the icon's grid of 24.</summary>
    public static void Icon(this SKCanvas canvas, string name, float x, float y, float size, SKColor color, float line = 1.7f)
    {
        var (lines, filled) = IconShapes.Named(name);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / 24);
        if (lines != "") canvas.Line(lines, color, canvas.AtLeastAPixel(line));
        if (filled != "") canvas.Fill(filled, color);
        canvas.Restore();
    }

    /// <summary>The painter of an icon that stands alone.</summary>
    public static void Paint(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        if (face.Icon is null) return;
        var color = face.State == ControlState.Disabled ? Palette.Quiet : Palette.LightGold;
        canvas.Icon(face.Icon, area.MidX, area.MidY, Math.Min(area.Width, area.Height), color, 1.8f);
    }

    /// <summary>A hairline that thins out on both sides, with a small diamond in the middle.</summary>
    public static void Rule(this SKCanvas canvas, float x, float y, float half, SKColor color)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var (inner, outer) = (x + (side * 14), x + (side * half));
            using var shader = Surfaces.Across(inner, outer, [color, color.WithAlpha(0)]);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            var thick = canvas.AtLeastAPixel(1.6f) / 2;
            canvas.DrawRect(new(Math.Min(inner, outer), y - thick, Math.Max(inner, outer), y + thick), paint);
        }

        canvas.At(x, y, () => canvas.Fill("M0 -6 L4.4 0 L0 6 L-4.4 0 Z", color));
    }

    public static void PaintRule(SKCanvas canvas, SKRect area, in ControlFace face) =>
        canvas.Rule(area.MidX, area.MidY, Math.Min(area.Width / 2, 150), Palette.Gold);

    /// <summary>The house's own chip, which stands before every amount.</summary>
    public static void Chip(this SKCanvas canvas, float x, float y, float size) => canvas.At(x, y, () =>
    {
        canvas.Dot(0, 0, 20, VectorArt.Hex(0x24262D));
        for (var i = 0; i < 6; i++)
        {
            canvas.At(0, 0, () =>
            {
                canvas.Fill("M-4.4 -19.5 C-2 -20.1 2 -20.1 4.4 -19.5 L3 -13 L-3 -13 Z", VectorArt.Hex(0xF1EAD8));
                canvas.Fill("M-.85 -20 L.85 -20 L.85 -13 L-.85 -13 Z", VectorArt.Hex(0xC9A04C));
            }, degrees: 30 + (i * 60));
        }

        canvas.Dot(0, 0, 13.3f, VectorArt.Hex(0xC9A04C));
        canvas.Dot(0, 0, 12.6f, VectorArt.Hex(0xF7F0DF));
        canvas.Ring(0, 0, 11.2f, VectorArt.Hex(0x24262D, 110), 1);
        SuitArt.Draw(canvas, Suit.Spades, 0, 0, 13.5f, VectorArt.Hex(0x24262D));
        canvas.Ring(0, 0, 19.4f, Palette.Gold, 1.1f);
    }, size / 40);
}

/*
 * Turns colour numbers and SVG path text into Skia colours, paints and paths, and draws with them.
 * Fill and Line parse the path and make the paint anew on each call and dispose both; Shape and
 * Bead combine a fill with a line. Mirrored, At and Inside run a callback at once under a changed
 * matrix or clip and then restore the canvas, so they can be nested.
 */
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Helpers for drawing outlines that are written as path data.</summary>
static class VectorArt
{
    /// <summary>
    /// Reads the number as 0xRRGGBB: 0xC79A45 gives red 199, green 154 and blue 69. The casts drop
    /// higher bits, so opacity comes only from alpha.
    /// </summary>
    public static SKColor Hex(uint rgb, byte alpha = 255) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, alpha);

    /// <summary>
    /// A part of 0 gives the first colour and 1 the second; red 100 and 200 at 0.25 give 125. The
    /// result is opaque, whatever alpha the inputs had.
    /// </summary>
    public static SKColor Mixed(SKColor from, SKColor to, float part) => new(
        (byte)(from.Red + ((to.Red - from.Red) * part)),
        (byte)(from.Green + ((to.Green - from.Green) * part)),
        (byte)(from.Blue + ((to.Blue - from.Blue) * part)));

    public static SKPaint Filled(SKColor colour) => new() { IsAntialias = true, Color = colour };

    public static SKPaint Lined(SKColor colour, float width) => new()
    {
        IsAntialias = true,
        Color = colour,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    /// <summary>
    /// Skia returns null for text it can't parse, which becomes an exception here. The caller owns
    /// the path and must dispose it.
    /// </summary>
    public static SKPath Path(string data) => SKPath.ParseSvgPathData(data) ?? throw new FormatException($"This is no path: {data}");

    public static void Fill(this SKCanvas canvas, string data, SKColor colour)
    {
        using var path = Path(data);
        using var paint = Filled(colour);
        canvas.DrawPath(path, paint);
    }

    public static void Line(this SKCanvas canvas, string data, SKColor colour, float width)
    {
        using var path = Path(data);
        using var paint = Lined(colour, width);
        canvas.DrawPath(path, paint);
    }

    /// <summary>Fills a shape and draws its outline over it.</summary>
    public static void Shape(this SKCanvas canvas, string data, SKColor fill, SKColor line, float width)
    {
        canvas.Fill(data, fill);
        canvas.Line(data, line, width);
    }

    public static void Dot(this SKCanvas canvas, float x, float y, float radius, SKColor fill)
    {
        using var paint = Filled(fill);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void Ring(this SKCanvas canvas, float x, float y, float radius, SKColor line, float width)
    {
        using var paint = Lined(line, width);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void Bead(this SKCanvas canvas, float x, float y, float radius, SKColor fill, SKColor line, float width)
    {
        canvas.Dot(x, y, radius, fill);
        canvas.Ring(x, y, radius, line, width);
    }

    /// <summary>Draws the same thing as it is and mirrored about x = 0.</summary>
    public static void Mirrored(this SKCanvas canvas, Action draw)
    {
        // This run comes before Save, so the callback must undo its own matrix and clip changes,
        // or they carry over into the mirrored run.
        draw();
        canvas.Save();
        canvas.Scale(-1, 1);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws something around a place of its own.</summary>
    public static void At(this SKCanvas canvas, float x, float y, Action draw, float scale = 1, float degrees = 0)
    {
        canvas.Save();
        // A point is scaled first, then turned, then moved: at (10, 0) with scale 2 and 90
        // degrees, (1, 0) becomes (2, 0), (0, 2) and at last (10, 2).
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(scale);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws something that stays inside an outline.</summary>
    public static void Inside(this SKCanvas canvas, string data, Action draw)
    {
        using var path = Path(data);
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }
}

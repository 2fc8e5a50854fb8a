using SkiaSharp;

namespace Engine;

/// <summary>Shaped text of one face and size. Its baseline starts at the origin.</summary>
public sealed class GlyphRun
{
    readonly ushort[] glyphs;
    readonly SKPoint[] positions;
    readonly float[] advances;

    internal GlyphRun(FontFace face, float size, ushort[] glyphs, SKPoint[] positions, float[] advances, float width)
    {
        Face = face;
        Size = size;
        Width = width;
        this.glyphs = glyphs;
        this.positions = positions;
        this.advances = advances;
    }

    public FontFace Face { get; }

    public float Size { get; }

    public float Width { get; }

    public int Count => glyphs.Length;

    /// <summary>The same glyphs, each in the middle of a cell of equal width.</summary>
    public GlyphRun InCells(float cell)
    {
        var moved = new SKPoint[positions.Length];
        var start = 0f;
        for (var i = 0; i < moved.Length; i++)
        {
            moved[i] = new((i * cell) + ((cell - advances[i]) / 2) + (positions[i].X - start), positions[i].Y);
            start += advances[i];
        }

        return new(Face, Size, glyphs, moved, advances, cell * glyphs.Length);
    }

    public void Draw(SKCanvas canvas, float x, float baseline, SKPaint paint, float scale = 1, bool slanted = false)
    {
        if (Face.Typeface is null || glyphs.Length == 0) return;
        using var font = Font(Size * scale);
        if (slanted) font.SkewX = -0.2f;
        using var builder = new SKTextBlobBuilder();
        var run = builder.AllocatePositionedRun(font, glyphs.Length);
        glyphs.CopyTo(run.Glyphs);
        for (var i = 0; i < positions.Length; i++) run.Positions[i] = new(positions[i].X * scale, positions[i].Y * scale);
        using var blob = builder.Build();
        if (blob is not null) canvas.DrawText(blob, x, baseline, paint);
    }

    /// <summary>The outline of one glyph with its own origin at (0, 0), or null for a space.</summary>
    public SKPath? Outline(int index)
    {
        if (Face.Typeface is null) return null;
        using var font = Font(Size);
        return font.GetGlyphPath(glyphs[index]);
    }

    /// <summary>The outline of the whole run.</summary>
    public SKPath Outline()
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < Count; i++)
        {
            using var glyph = Outline(i);
            if (glyph is not null) path.AddPath(glyph, positions[i].X, positions[i].Y);
        }

        return path.Detach();
    }

    /// <summary>The outline bent along a circle around the origin: centred on the lowest point, with the baseline on the circle.</summary>
    public SKPath OutlineOnArc(float radius)
    {
        using var path = new SKPathBuilder();
        for (var i = 0; i < Count; i++)
        {
            using var glyph = Outline(i);
            if (glyph is null) continue;

            var middle = positions[i].X + (advances[i] / 2);
            var angle = (middle - (Width / 2)) / radius;
            var place = SKMatrix.CreateTranslation(-advances[i] / 2, radius + positions[i].Y).PostConcat(SKMatrix.CreateRotation(-angle));
            using var bent = new SKPath(glyph);
            bent.Transform(place);
            path.AddPath(bent);
        }

        return path.Detach();
    }

    SKFont Font(float size) => new(Face.Typeface, size)
    {
        Subpixel = true,
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
    };
}

using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A text laid into a box, ready to be drawn. Places are design units from the box's upper left corner.</summary>
public sealed class TextLayout
{
    readonly List<TextLine> lines;
    readonly TextFormat format;
    readonly float boxWidth;
    readonly float boxHeight;

    internal TextLayout(List<TextLine> lines, float scale, float boxWidth, float boxHeight, in TextFormat format)
    {
        this.lines = lines;
        this.boxWidth = boxWidth;
        this.boxHeight = boxHeight;
        this.format = format;
        Scale = scale;
        foreach (var line in lines) Size = new(Math.Max(Size.X, line.Width * scale), Size.Y + HeightOf(line));
    }

    /// <summary>How much the text was shrunk to fit.</summary>
    public float Scale { get; }

    /// <summary>The room that the lines take.</summary>
    public Vector2 Size { get; }

    public int Lines => lines.Count;

    /// <summary>The area that drawing may touch. Letters and their shadow reach beyond the lines' box.</summary>
    public SKRect Ink
    {
        get
        {
            var over = format.FullSize * Scale * (format.Shadow ? 0.5f : 0.3f);
            var left = format.Align == TextAlign.Left ? 0 : StartOf(Size.X);
            return new(left - over, Top - over, left + Size.X + over, Top + Size.Y + over);
        }
    }

    float Top => float.IsInfinity(boxHeight) ? 0 : format.Place switch
    {
        TextPlace.Top => 0,
        TextPlace.Middle => (boxHeight - Size.Y) / 2,
        _ => boxHeight - Size.Y,
    };

    /// <summary>The baseline of a line.</summary>
    public float Baseline(int line)
    {
        var y = Top;
        for (var i = 0; i < line; i++) y += HeightOf(lines[i]);

        // The capitals stand in the middle of the line, which the eye takes for the middle of the text.
        var capitals = format.Role.Letters.Words.CapitalHeight * format.FullSize * lines[line].Size * Scale;
        return y + ((HeightOf(lines[line]) + capitals) / 2);
    }

    /// <summary>Draws the text with the upper left corner of its box at the origin.</summary>
    public void Draw(SKCanvas canvas)
    {
        if (format.Shadow)
        {
            var size = format.FullSize * Scale;
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size * 0.08f);
            using var shadow = new SKPaint { IsAntialias = true, Color = Color.Black.Faded(0.78f), MaskFilter = blur };
            canvas.Save();
            canvas.Translate(0, size * 0.04f);
            Draw(canvas, shadow);
            canvas.Restore();
        }

        using var paint = new SKPaint { IsAntialias = true };
        Draw(canvas, paint, ownColors: true);
    }

    /// <summary>Draws every letter with one paint, such as a gradient or a glow.</summary>
    public void Draw(SKCanvas canvas, SKPaint paint) => Draw(canvas, paint, ownColors: false);

    /// <summary>The id of the link at a place, or null.</summary>
    public string? LinkAt(float x, float y)
    {
        var top = Top;
        foreach (var line in lines)
        {
            var bottom = top + HeightOf(line);
            if (y >= top && y < bottom)
            {
                var start = StartOf(line.Width * Scale);
                foreach (var piece in line.Pieces)
                {
                    var end = start + (piece.Width * Scale);
                    if (x >= start && x < end) return piece.Tone.Link;
                    start = end;
                }
            }

            top = bottom;
        }

        return null;
    }

    internal bool Fits(float width, float height) => width == boxWidth && height == boxHeight;

    void Draw(SKCanvas canvas, SKPaint paint, bool ownColors)
    {
        for (var i = 0; i < lines.Count; i++)
        {
            var x = StartOf(lines[i].Width * Scale);
            var baseline = Baseline(i);
            foreach (var piece in lines[i].Pieces)
            {
                if (ownColors) paint.Color = piece.Color;
                piece.Glyphs.Draw(canvas, x, baseline, paint, Scale, piece.Slanted);
                x += piece.Width * Scale;
            }
        }
    }

    float StartOf(float width) => float.IsInfinity(boxWidth) ? 0 : format.Align switch
    {
        TextAlign.Left => 0,
        TextAlign.Middle => (boxWidth - width) / 2,
        _ => boxWidth - width,
    };

    float HeightOf(TextLine line) => line.Size * format.FullSize * format.Leading * Scale;
}

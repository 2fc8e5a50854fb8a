/*
 * Draws the layers that controls are built from: shadow, gradient body, gleam and edge, which
 * Glass stacks in that order. Lengths are in the canvas's own units, and thin lines go through
 * AtLeastAPixel, which reads the current matrix, so a scale has to be set before these calls.
 * Methods that set a clip take it back before they return. The shaders from Down and Across belong
 * to the caller, who disposes of them after drawing.
 */
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Rounded bodies, their edges and shadows: what every control is made of. Colours run from top to bottom.</summary>
static class Surfaces
{
    /// <summary>
    /// A height of 46 gives 13.8; from about 93 on the corner stays at 28.
    /// </summary>
    public static float Corner(float height) => Math.Min(height * 0.3f, 28);

    public static SKRect Box(float x, float y, float width, float height) => new(x, y, x + width, y + height);

    public static SKRect Inset(this SKRect area, float by) => new(area.Left + by, area.Top + by, area.Right - by, area.Bottom - by);

    public static void Body(this SKCanvas canvas, SKRect area, float corner, params SKColor[] colors)
    {
        using var shader = Down(area.Top, area.Bottom, colors);
        using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = shader };
        canvas.DrawRoundRect(area, corner, corner, paint);
    }

    public static void Edge(this SKCanvas canvas, SKRect area, float corner, float width, params SKColor[] colors)
    {
        // Widened first, because the inset and the radius depend on the final width. A stroke is
        // centred on its path, so moving the path in by half keeps the outer side on the area:
        // width 2 and corner 10 give radius 9, and the line covers 8 to 10.
        width = canvas.AtLeastAPixel(width);
        using var shader = Down(area.Top, area.Bottom, colors);
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = width, Shader = shader };
        var middle = area.Inset(width / 2);
        canvas.DrawRoundRect(middle, corner - (width / 2), corner - (width / 2), paint);
    }

    /// <summary>The lamp's light on the upper edge, just inside the hairline.</summary>
    public static void Gleam(this SKCanvas canvas, SKRect area, float corner, float strength, float reach = 30)
    {
        var inner = area.Inset(1.4f);
        // Past the reach the last colour, of strength 0, goes on, so the lower part of the outline
        // stays unlit.
        using var shader = Down(area.Top, area.Top + Math.Min(reach, area.Height), Palette.Light(strength), Palette.Light(0));
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = canvas.AtLeastAPixel(1.1f), Shader = shader };
        canvas.DrawRoundRect(inner.Inset(0.55f), corner - 2, corner - 2, paint);
    }

    /// <summary>Falls outside the body only, since glass would show it through.</summary>
    public static void Shadow(this SKCanvas canvas, SKRect area, float corner, float down, float blur, float strength)
    {
        using var shape = new SKRoundRect(area, corner);
        canvas.Save();
        canvas.ClipRoundRect(shape, SKClipOperation.Difference, true);
        // The clip was built from the unmoved area, so the hole stays where the body is while the
        // shadow slides down.
        area.Offset(0, down);
        canvas.Glow(area, corner, blur, Palette.Dark(strength));
        canvas.Restore();
    }

    public static void Glow(this SKCanvas canvas, SKRect area, float corner, float blur, SKColor color)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, Color = color, MaskFilter = soft };
        canvas.DrawRoundRect(area, corner, corner, paint);
    }

    /// <summary>Smoked glass over the blurred table, which the graphics draw below it.</summary>
    public static void Glass(this SKCanvas canvas, SKRect area, float corner, byte tint = 112, float hairline = 0.62f)
    {
        canvas.Shadow(area, corner, 5, 9, 0.47f);
        // The sum is an int, capped before the cast: a tint of 230 gives 255, where a bare cast
        // would wrap 275 to 19.
        canvas.Body(area, corner, VectorArt.Hex(0x1C2622, tint), VectorArt.Hex(0x070B0A, (byte)Math.Min(255, tint + 45)));
        canvas.Gleam(area, corner, 0.18f, 40);
        canvas.Edge(area, corner, 1.3f, Palette.Hairline(hairline, hairline * 0.84f));
    }

    /// <summary>Draws something that stays inside a rounded shape.</summary>
    public static void Inside(this SKCanvas canvas, SKRect area, float corner, Action<SKCanvas> draw)
    {
        using var shape = new SKRoundRect(area, corner);
        canvas.Save();
        canvas.ClipRoundRect(shape, SKClipOperation.Intersect, true);
        // The callback must restore each state it saves, since the Restore below takes back just
        // one.
        draw(canvas);
        canvas.Restore();
    }

    /// <summary>A thin line that stays visible in a small window.</summary>
    public static void Hairline(this SKCanvas canvas, float left, float right, float y, float width, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        var half = canvas.AtLeastAPixel(width) / 2;
        canvas.DrawRect(new(left, y - half, right, y + half), paint);
    }

    public static SKShader Down(float top, float bottom, params SKColor[] colors) =>
        SKShader.CreateLinearGradient(new(0, top), new(0, bottom), colors, SKShaderTileMode.Clamp);

    public static SKShader Across(float left, float right, SKColor[] colors, float[]? at = null) =>
        SKShader.CreateLinearGradient(new(left, 0), new(right, 0), colors, at, SKShaderTileMode.Clamp);

    /// <summary>
    /// Finds the size of a pixel in canvas units: at scale 0.5 it is 2, so a width of 1.3 becomes 2
    /// and 3 stays 3. A scale of zero or less leaves the width alone and avoids the division.
    /// </summary>
    public static float AtLeastAPixel(this SKCanvas canvas, float width)
    {
        var scale = canvas.TotalMatrix.ScaleX;
        return scale > 0 ? Math.Max(width, 1 / scale) : width;
    }
}

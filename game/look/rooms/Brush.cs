/*
 * Draws filled shapes, lines and light on one canvas for the illustrations. Most strokes work out
 * their bounds and go through With, which turns a Hue into a paint, lends it to the drawing call
 * and disposes of it. Glow and DarkCorners build their own gradients instead. At, Squeezed,
 * OnBothSides and Inside run a drawing action under a changed canvas, so they can be nested around
 * other strokes.
 */
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The few strokes that the house's illustrations are made of. Outlines are written as path data.</summary>
sealed class Brush(SKCanvas canvas)
{
    /// <summary>The box of a room's picture.</summary>
    public const float Width = 480, Height = 450;

    public SKCanvas Canvas => canvas;

    public void Box(float x, float y, float width, float height, Hue hue, float corner = 0, float blur = 0)
    {
        var box = SKRect.Create(x, y, width, height);
        // The box is also what the hue is spread over, so a gradient fits the shape wherever it
        // stands.
        With(hue, box, line: 0, blur, paint => canvas.DrawRoundRect(box, corner, corner, paint));
    }

    public void Frame(float x, float y, float width, float height, Hue hue, float line, float corner = 0)
    {
        var box = SKRect.Create(x, y, width, height);
        With(hue, box, line, blur: 0, paint => canvas.DrawRoundRect(box, corner, corner, paint));
    }

    /// <summary>Filled, unless it has a line.</summary>
    public void Oval(float x, float y, float halfWide, float halfHigh, Hue hue, float line = 0, float blur = 0)
    {
        var box = new SKRect(x - halfWide, y - halfHigh, x + halfWide, y + halfHigh);
        With(hue, box, line, blur, paint => canvas.DrawOval(box, paint));
    }

    public void Dot(float x, float y, float radius, Hue hue) => Oval(x, y, radius, radius, hue);

    /// <summary>The shadow of a thing on the floor.</summary>
    public void Shadow(float x, float y, float halfWide, float halfHigh) =>
        Oval(x, y, halfWide, halfHigh, Hue.Thin(0, 165), blur: halfHigh * 0.65f);

    public void Shape(string outline, Hue hue, float blur = 0) => Draw(outline, hue, line: 0, blur);

    public void Line(string way, Hue hue, float width) => Draw(way, hue, width, blur: 0);

    public void Line(float fromX, float fromY, float toX, float toY, Hue hue, float width) =>
        With(hue, default, width, blur: 0, paint => canvas.DrawLine(fromX, fromY, toX, toY, paint));

    /// <summary>Light that is added to what is there.</summary>
    public void Glow(float x, float y, float radius, Hue hue, float alpha, float flat = 1)
    {
        // Alpha counts to 255 and must stay in that range for the cast: 200 falls off as 200, 84,
        // 24 and 0.
        SKColor[] fall = [.. new[] { 1, 0.42f, 0.12f, 0 }.Select(part => hue.Color.WithAlpha((byte)(alpha * part)))];
        using var shader = SKShader.CreateRadialGradient(default, radius, fall, [0, 0.28f, 0.62f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Screen };
        // The gradient is centred on the origin, so the circle is drawn there and moved into
        // place. A flat of 0.5 halves its height.
        Squeezed(x, y, 1, flat, () => canvas.DrawCircle(0, 0, radius, paint));
    }

    /// <summary>Darkens the corners, as at the table.</summary>
    public void DarkCorners(float strength)
    {
        SKColor[] dark = [Palette.Dark(0), Palette.Dark(strength * 0.12f), Palette.Dark(strength)];
        // Clear up to 155 from the middle and darkest at 345. The farthest corner of the picture
        // is 332 away, so it gets almost the full strength.
        using var shader = SKShader.CreateRadialGradient(new(240, 230), 345, dark, [0.45f, 0.68f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, Width, Height, paint);
    }

    public void At(float x, float y, Action draw, float scale = 1, float degrees = 0) => canvas.At(x, y, draw, scale, degrees);

    /// <summary>
    /// The scale comes after the move, so the action draws around (x, y) as its origin, and a
    /// negative factor mirrors it.
    /// </summary>
    public void Squeezed(float x, float y, float wide, float high, Action draw) => At(x, y, () =>
    {
        canvas.Scale(wide, high);
        draw();
    });

    /// <summary>Draws once as written, on the left, and once mirrored, on the right.</summary>
    public void OnBothSides(Action draw)
    {
        draw();
        // Moving to the right edge and flipping turns x into 480 - x, so 100 lands on 380. The
        // action runs twice and must draw the same both times.
        Squeezed(Width, 0, -1, 1, draw);
    }

    public void Inside(string outline, Action draw) => canvas.Inside(outline, draw);

    void Draw(string data, Hue hue, float line, float blur)
    {
        using var path = VectorArt.Path(data);
        // Tight bounds follow the curve itself and not its control points, which may lie far
        // outside and would stretch the gradient.
        With(hue, path.TightBounds, line, blur, paint => canvas.DrawPath(path, paint));
    }

    static void With(Hue hue, SKRect bounds, float line, float blur, Action<SKPaint> draw)
    {
        using var shader = hue.Over(bounds);
        using var soft = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        // A null shader means a plain colour. Under a gradient the paint is opaque white, because
        // the paint's own alpha would thin the gradient too.
        var color = shader == null ? hue.Color : SKColors.White;
        // A line above zero selects an outline; zero, which the filled strokes pass, selects a
        // fill.
        using var paint = line > 0 ? VectorArt.Lined(color, line) : VectorArt.Filled(color);
        (paint.Shader, paint.MaskFilter) = (shader, soft);
        // Paint, shader and blur are disposed of on return, so the action must use the paint at
        // once and not keep it.
        draw(paint);
    }
}

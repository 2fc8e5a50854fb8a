/*
 * Makes pencil marks whose drawings send a path through Stroke, and the frame that PageLabel puts
 * around stamped words. Stroke turns the path into overlapping circles sized by the pressure of
 * the pencil, and fills them with a paint from Lead. Those paints share Tooth, a grain made on
 * first use.
 */
using System.Numerics;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Pencil marks and stamps, in millimetres. Each mark wavers in its own way, and the same each time it is painted.</summary>
static class PencilMarks
{
    /// <summary>
    /// Paints only refer to this shader, so disposing of a paint leaves it usable for the next.
    /// </summary>
    static readonly Lazy<SKShader> Tooth = new(MakeTooth);

    public static PageMark Tick(float scale, float line, int seed) => new(new Vector2(20 * scale), canvas =>
    {
        canvas.Scale(scale);
        canvas.RotateDegrees(Waver(9, 0));
        using var path = new SKPathBuilder();
        path.MoveTo(-5.4f + Waver(1, 1), 0.2f + Waver(1.2f, 2));
        path.CubicTo(-4.2f, 1.4f, -2.9f, 3.4f, -2, 5.2f + Waver(0.6f, 3));
        path.CubicTo(-0.4f, 1, 3 + Waver(1, 4), -3.6f, 6.8f + Waver(1.4f, 5), -6.6f + Waver(1.4f, 6));
        Stroke(canvas, path.Detach(), line, PageColors.BluePencil);

        // Each call has its own number, so the points stray independently, while one seed repeats
        // the same tick. Noise from 0 to 1 with a reach of 9 gives -4.5 to 4.5.
        float Waver(float by, int which) => (Grain.Noise(seed, which, 1000, 1000, 7) - 0.5f) * by;
    });

    public static PageMark Cross() => new(new Vector2(18), static canvas =>
    {
        Stroke(canvas, VectorArt.Path("M-6 -6.2 C-2.4 -2.9 1.9 2.2 6.2 6"), 2.1f, PageColors.RedPencil);
        Stroke(canvas, VectorArt.Path("M5.8 -6.7 C2.4 -2.6 -2.2 1.9 -6.5 6.5"), 2.1f, PageColors.RedPencil);
    });

    /// <summary>One loop that overshoots its start.</summary>
    public static PageMark Ring() => new(new Vector2(20, 14), static canvas =>
    {
        using var path = new SKPathBuilder();
        for (var step = 0; step <= 46; step++)
        {
            // The 46 steps turn 6.95 radians, 0.66 more than a full circle. The reach gains 0.069
            // on the way, so the tail ends outside the beginning.
            var angle = -2.5f + (step * 0.151f);
            var reach = 0.965f + (0.055f * MathF.Sin(angle * 1.3f)) + (step * 0.0015f);
            var point = new SKPoint(7.7f * reach * MathF.Cos(angle), 5.2f * reach * MathF.Sin(angle));
            if (step == 0) path.MoveTo(point);
            else path.LineTo(point);
        }
        canvas.RotateDegrees(-6);
        Stroke(canvas, path.Detach(), 1, PageColors.RedPencil);
    })
    {
        Round = true,
    };

    public static PageMark Underline() =>
        new(new Vector2(66, 5), static canvas => Stroke(canvas, VectorArt.Path("M-31 1.2 C-12 -.6 12 .2 32 -1"), 1, PageColors.RedPencil));

    /// <summary>The double frame of a rubber stamp, around words of that width and size.</summary>
    public static void StampFrame(SKCanvas canvas, float width, float size, SKColor colour)
    {
        var frame = SKRect.Create(-(width / 2) - (size * 0.7f), -size * 0.87f, width + (size * 1.4f), size * 1.74f);
        using var ink = Lead(colour);
        ink.IsStroke = true;
        ink.StrokeWidth = size * 0.1f;
        canvas.DrawRoundRect(frame, size * 0.28f, size * 0.28f, ink);
        ink.StrokeWidth = size * 0.045f;
        canvas.DrawRoundRect(frame.Inset(size * 0.17f), size * 0.18f, size * 0.18f, ink);
    }

    /// <summary>Colour that skips the hollows of the paper.</summary>
    public static SKPaint Lead(SKColor colour) => new() { IsAntialias = true, Color = colour, Shader = Tooth.Value };

    /// <summary>A line that is thin where the pencil comes down and lifts off. It disposes of the path.</summary>
    static void Stroke(SKCanvas canvas, SKPath path, float width, SKColor colour)
    {
        using var way = path;
        using var measure = new SKPathMeasure(way, false, 4);
        using var dots = new SKPathBuilder();
        // Four circles to each line width: a length of 60 at width 1 gives 240 steps of 0.25,
        // close enough to overlap even at the thin ends.
        var steps = (int)(measure.Length / width * 4);
        for (var step = 0; step <= steps; step++)
        {
            var part = step / (float)steps;
            // Pressure rises over the first 18% of the way and falls over the last 29%. At zero a
            // circle keeps 0.42 of its radius, so the line tapers without vanishing.
            var pressure = MathF.Min(1, MathF.Min(part / 0.18f, (1 - part) / 0.29f));
            var point = measure.GetPosition(part * measure.Length);
            dots.AddCircle(point.X, point.Y, width / 2 * (0.42f + (0.58f * MathF.Sqrt(pressure))) * (1 + (0.1f * MathF.Sin(part * 13))));
        }
        // Filled as a single path, because separate half-clear circles would build up where they
        // overlap and hide the grain.
        using var outline = dots.Detach();
        using var lead = Lead(colour);
        canvas.DrawPath(outline, lead);
    }

    static SKShader MakeTooth()
    {
        const int pixels = 128;
        var cover = new byte[pixels * pixels];
        for (var i = 0; i < cover.Length; i++)
        {
            var height = Grain.Layers(i % pixels / (float)pixels, i / pixels / (float)pixels, 48, 48, layers: 2, seed: 5) / 0.75f;
            // Alpha goes from 147 to 255 as the step goes from 0 to 1, so the hollows are paler
            // but not bare.
            cover[i] = (byte)(255 * (0.58f + (0.42f * Grain.Step(0.28f, 0.5f, height))));
        }

        // An alpha-only picture takes the colour of the paint.
        using var image = SKImage.FromPixelCopy(new SKImageInfo(pixels, pixels, SKColorType.Alpha8), cover);
        // The 128 pixels span 15.36 units before the grain repeats.
        var size = SKMatrix.CreateScale(0.12f, 0.12f);
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), size);
    }
}

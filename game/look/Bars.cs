/*
 * Paints progress bars, the level bar and the waiting ring from the values in a face. Progress
 * goes through Track, and ProgressLight covers the same filled part with a brighter body and a
 * glow. Level takes its body from Buttons and sets a shield at each end. Waiting draws a still
 * arc, so any turning has to come from outside.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints progress bars, the level bar and the waiting ring.</summary>
sealed class Bars(Lettering letters)
{
    static readonly SKColor[] Complete = [VectorArt.Hex(0x3F9C6E), Palette.Emerald];

    public static void Track(SKCanvas canvas, SKRect area, float value, SKColor[] filling)
    {
        var round = area.Height / 2;
        canvas.Body(area, round, Palette.Dark(0.58f));
        canvas.Edge(area, round, 1, Palette.Light(0.13f));
        if (value <= 0) return;
        // Never narrower than it is high, so that the round ends keep their shape. In a bar of 300
        // by 20, a value of 0.02 gives 20 instead of 6, and 1.4 stops at 300.
        var filled = new SKRect(area.Left, area.Top, area.Left + Math.Max(area.Height, area.Width * Math.Min(value, 1)), area.Bottom);
        canvas.Body(filled, round, filling);
    }

    /// <summary>
    /// A face that is on shows a full bar in the colours of completion, whatever its value says.
    /// </summary>
    public void Progress(SKCanvas canvas, SKRect area, in ControlFace face) =>
        Track(canvas, area, face.On ? 1 : face.Value, face.On ? Complete : Palette.Filling);

    /// <summary>The light of a bar that is filling up.</summary>
    public void ProgressLight(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        if (face.Value <= 0) return;
        // The same width as in Track; the two have to change together or the light no longer fits
        // the filling.
        var filled = Surfaces.Box(area.Left, area.Top, Math.Max(area.Height, area.Width * Math.Min(face.Value, 1)), area.Height);
        canvas.Glow(filled, area.Height / 2, 6, Palette.LightGold);
        canvas.Body(filled, area.Height / 2, Palette.Ivory, Palette.LightGold);
    }

    public void Level(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        Buttons.QuietBody(canvas, area, face.State, face.OnTable);
        var height = area.Height;
        ShieldWith(canvas, area.Left + (height * 0.5f), area.MidY, height * 0.31f, face.Text, reached: true);
        ShieldWith(canvas, area.Right - (height * 0.5f), area.MidY, height * 0.31f, face.Detail, reached: false);
    }

    public void Waiting(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // Leaves room for the stroke: for a side of 100 the radius is 46.5 and the stroke 6.975,
        // so its outer edge lies at 49.99, just inside.
        var radius = Math.Min(area.Width, area.Height) * 0.465f;
        var width = radius * 0.15f;
        canvas.Ring(area.MidX, area.MidY, radius, Palette.Light(0.12f), width);
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        using var shader = SKShader.CreateSweepGradient(new(0, 0), [Palette.LightGold.WithAlpha(0), Palette.LightGold], [0, 0.75f]);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            Shader = shader,
        };
        // The arc ends at 270 degrees, where the gradient reaches full gold at 0.75 of a turn. It
        // starts at 8 because the round cap reaches back about 4 degrees; past zero it would show
        // the gradient's bright end.
        canvas.DrawArc(new(-radius, -radius, radius, radius), 8, 262, false, paint);
        canvas.Restore();
    }

    void ShieldWith(SKCanvas canvas, float x, float y, float radius, string? level, bool reached)
    {
        if (string.IsNullOrEmpty(level)) return;
        var color = reached ? Palette.LightGold : Palette.Quiet;
        // The shield is drawn in units of a tenth of the radius, so its line width is scaled along
        // with it.
        canvas.At(x, y, () =>
        {
            if (reached) canvas.Fill(Medal.Shield, Palette.Gold.Faded(0.18f));
            canvas.Line(Medal.Shield, reached ? color : color.Faded(0.47f), canvas.AtLeastAPixel(1.25f));
        }, radius / 10);

        // Three digits need smaller letters: with a radius of 20, "42" is written at 18.4 and
        // "105" at 13.6.
        var size = radius * (level.Length > 2 ? 0.68f : 0.92f);
        letters.Write(canvas, level, new(x - radius, y - radius, x + radius, y + radius), letters.StrongNumbers, size, color, TextAlign.Middle);
    }
}

using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints stacks of chips in perspective, for flat screens where no 3D chips can lie.</summary>
public sealed class ChipPile(FontLibrary fonts, params ChipPile.Stack[] stacks)
{
    // Millimetres, as those of the real chips.
    const float Radius = 20;
    const float Thickness = 3.5f;
    const int Inserts = 6;

    static readonly (float Sine, float Cosine) LookDown = MathF.SinCos(float.DegreesToRadians(34));

    /// <summary>How much higher the next chip of a stack appears on the screen.</summary>
    static readonly float Rise = Thickness * LookDown.Cosine;

    /// <param name="X">To the right.</param>
    /// <param name="Z">Towards the player.</param>
    /// <param name="Look">The colours of its chips.</param>
    /// <param name="Label">Printed on them.</param>
    /// <param name="Count">How many lie on each other.</param>
    public readonly record struct Stack(float X, float Z, int Look, string Label, int Count);

    /// <summary>Fills its height; the stacks farther away come first.</summary>
    public ControlLook Look => new(Paint) { Reach = 20 };

    /// <summary>Three stacks of neighbouring values that make up a round amount, and come close to any other.</summary>
    public static ChipPile AddingUpTo(FontLibrary fonts, long amount)
    {
        var largest = 2;
        while (largest < ChipLook.Count - 1 && ValueOf(largest + 1) <= amount / 4) largest++;
        var high = Math.Clamp(amount / 2 / ValueOf(largest), 1, 9);
        amount -= high * ValueOf(largest);

        // As many of the middle value as leave a rest that the lowest one can pay.
        var middle = Math.Clamp((amount - ValueOf(largest - 2)) / ValueOf(largest - 1), 1, 9);
        if (middle > 1 && (amount - (middle * ValueOf(largest - 1))) % ValueOf(largest - 2) != 0) middle--;
        var low = Math.Clamp((amount - (middle * ValueOf(largest - 1))) / ValueOf(largest - 2), 1, 9);
        return new(fonts, Of(0, -14, largest - 1, middle), Of(-41, 8, largest, high), Of(41, 8, largest - 2, low));

        static Stack Of(float x, float z, int look, long count) => new(x, z, look, ChipLabel.For(ValueOf(look)), (int)count);
        static long ValueOf(int look) => (look % 3) switch { 0 => 5, 1 => 10, _ => 25 } * (long)Math.Pow(10, look / 3);
    }

    void Paint(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var left = stacks.Min(static stack => stack.X) - Radius;
        var right = stacks.Max(static stack => stack.X) + Radius;
        var top = stacks.Min(static stack => (stack.Z * LookDown.Sine) - (stack.Count * Rise)) - (Radius * LookDown.Sine);
        var bottom = stacks.Max(static stack => stack.Z * LookDown.Sine) + (Radius * LookDown.Sine);
        var scale = Math.Min(area.Height / (bottom - top), area.Width / (right - left));
        canvas.At(area.MidX, area.Bottom, () =>
        {
            canvas.Translate(-(left + right) / 2, -bottom);
            foreach (var stack in stacks) PaintStack(canvas, stack);
        }, scale);
    }

    void PaintStack(SKCanvas canvas, Stack stack)
    {
        var ground = stack.Z * LookDown.Sine;
        using (var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.4f))
        using (var shadow = new SKPaint { IsAntialias = true, Color = Palette.Dark(0.6f), MaskFilter = soft })
        {
            canvas.DrawOval(stack.X + 1, ground + 2, Radius + 1, (Radius + 1) * LookDown.Sine, shadow);
        }

        var look = ChipLook.Of(stack.Look);
        for (var i = 0; i < stack.Count; i++)
        {
            // Nobody stacks chips quite straight.
            var (x, turn) = (stack.X + (0.5f * MathF.Sin((i * 5) + stack.X)), (i * 23) + stack.X);
            var y = ground - ((i + 1) * Rise);
            PaintEdge(canvas, look, x, y, turn);
            if (i == stack.Count - 1) PaintFace(canvas, look, stack.Label, x, y);
        }
    }

    void PaintFace(SKCanvas canvas, ChipLook look, string label, float x, float y)
    {
        const float half = ChipFace.Size / 2f;
        using var around = new SKRoundRect(new(0, 0, ChipFace.Size, ChipFace.Size), half);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(Radius / half, Radius / half * LookDown.Sine);
        canvas.Translate(-half, -half);
        canvas.ClipRoundRect(around, SKClipOperation.Intersect, true);
        ChipFace.Paint(canvas, look, label, fonts.Face("Montserrat_800ExtraBold"));
        canvas.Restore();
        using var rim = VectorArt.Lined(Palette.Light(0.3f), 0.35f);
        canvas.DrawOval(x, y, Radius - 0.2f, (Radius - 0.2f) * LookDown.Sine, rim);
    }

    static void PaintEdge(SKCanvas canvas, ChipLook look, float x, float y, float turn)
    {
        canvas.At(x, y, () =>
        {
            Band(canvas, 0, 180, look.Body);
            for (var i = 0; i < Inserts; i++)
            {
                var middle = ((i * 360f / Inserts) + turn) % 360;
                Band(canvas, middle - 10, middle + 10, look.Insert);
                Band(canvas, middle - 2.4f, middle + 2.4f, look.Stripe);
            }

            using var round = Surfaces.Across(
                -Radius, Radius, [Palette.Dark(0.5f), Palette.Dark(0.05f), Palette.Dark(0.12f), Palette.Dark(0.62f)], [0, 0.3f, 0.6f, 1]);
            using var shade = new SKPaint { IsAntialias = true, Shader = round };
            using var edge = EdgeBetween(0, 180);
            canvas.DrawPath(edge, shade);
            using var gap = VectorArt.Lined(Palette.Dark(0.45f), 0.4f);
            canvas.DrawPath(edge, gap);
        });
    }

    /// <summary>Colours a part of the edge, as far as it faces the player.</summary>
    static void Band(SKCanvas canvas, float from, float to, SKColor color)
    {
        (from, to) = (Math.Max(from, 0), Math.Min(to, 180));
        if (from >= to) return;
        using var edge = EdgeBetween(from, to);
        using var paint = VectorArt.Filled(color);
        canvas.DrawPath(edge, paint);
    }

    static SKPath EdgeBetween(float from, float to)
    {
        var oval = new SKRect(-Radius, -Radius * LookDown.Sine, Radius, Radius * LookDown.Sine);
        using var builder = new SKPathBuilder();
        builder.ArcTo(oval, from, to - from, true);
        oval.Offset(0, Rise);
        builder.ArcTo(oval, to, from - to, false);
        builder.Close();
        return builder.Detach();
    }
}

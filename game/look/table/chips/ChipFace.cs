/*
 * Paints the flat picture that is wrapped around a chip. Paint fills the whole picture with the
 * body colour, draws the edge strip in pixels, then clips to the upper square and draws the face
 * in millimetres around its centre. The face is built from the outside in: inserts and pressed
 * suits, the centre disc over their inner ends, and the label last. Face and edge share the count
 * and widths of the inserts, so that the bands of both agree.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints a chip: its face in the upper square of the picture, its edge unrolled in the strip below.</summary>
static class ChipFace
{
    public const int Size = 512;
    public const int EdgeHeight = 64;

    const int Inserts = 6;

    // Millimetres.
    const float Radius = 20;
    /// <summary>
    /// Half the width, as is that of the stripe: the bands reach this far to both sides of their
    /// middle, so an insert is 7 mm wide.
    /// </summary>
    const float InsertWidth = 3.5f;
    const float StripeWidth = 0.85f;
    const float WidestLabel = 18.5f;

    public static void Paint(SKCanvas canvas, ChipLook look, string label, FontFace letters)
    {
        // Also the ground of the edge strip, as PaintEdge draws only the bands.
        canvas.Clear(look.Body);
        PaintEdge(canvas, look);
        canvas.Save();
        canvas.ClipRect(new(0, 0, Size, Size));
        // From here on a unit is a millimetre: 512 pixels over 40 mm make 12.8 pixels each.
        canvas.At(Size / 2f, Size / 2f, () =>
        {
            PaintBody(canvas, look);
            PaintCentre(canvas, look);
            PaintLabel(canvas, look, label, letters);
        }, Size / (2 * Radius));
        canvas.Restore();
    }

    static void PaintBody(SKCanvas canvas, ChipLook look)
    {
        var mark = VectorArt.Mixed(look.Body, SKColors.White, 0.2f);
        using var insert = VectorArt.Filled(look.Insert);
        using var stripe = VectorArt.Filled(look.Stripe);
        // Inserts sit at 0, 60, 120 degrees and so on, the suits halfway between. A suit is drawn
        // above the centre, which is -90 degrees, so 90 is added: for i = 0 it turns by 30 + 90
        // and lands at 30. With six places and four suits, the first two suits come twice.
        for (var i = 0; i < Inserts; i++)
        {
            canvas.At(0, 0, () =>
            {
                canvas.DrawRect(13, -InsertWidth, 8, InsertWidth * 2, insert);
                canvas.DrawRect(13, -StripeWidth, 8, StripeWidth * 2, stripe);
            }, degrees: i * 360f / Inserts);

            // Pressed into the clay: a darker mark below a lighter one.
            canvas.At(0, 0, () => canvas.At(0, -16.8f, () =>
            {
                SuitArt.Draw(canvas, (Suit)(i % 4), 0.1f, 0.14f, 3.3f, SKColors.Black.WithAlpha(70));
                SuitArt.Draw(canvas, (Suit)(i % 4), 0, 0, 3.3f, mark);
            }), degrees: ((i + 0.5f) * 360f / Inserts) + 90);
        }

        canvas.Ring(0, 0, 13.75f, SKColors.Black.WithAlpha(60), 0.35f);
    }

    static void PaintCentre(SKCanvas canvas, ChipLook look)
    {
        canvas.Dot(0, 0, 13.3f, look.Ring);
        using var shade = SKShader.CreateRadialGradient(new(0, 0), 13, [look.Centre, look.CentreEdge], SKShaderTileMode.Clamp);
        using var ground = new SKPaint { IsAntialias = true, Shader = shade };
        canvas.DrawCircle(0, 0, 12.6f, ground);
        canvas.Ring(0, 0, 11.7f, look.Ink.WithAlpha(190), 0.26f);
        for (var i = 0; i < 60; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / 30);
            canvas.Dot(10.85f * cosine, 10.85f * sine, 0.17f, look.Ink.WithAlpha(170));
        }
    }

    static void PaintLabel(SKCanvas canvas, ChipLook look, string label, FontFace letters)
    {
        // Height of the capitals in millimetres, smaller for longer labels. Dividing by the font's
        // own capital height gives the font size that reaches it.
        var capitals = label.Length switch { <= 2 => 9.2f, 3 => 7.7f, _ => 6.1f };
        var size = capitals / letters.CapitalHeight;
        using var outline = letters.Shape(label, size, size * -0.035f).Outline();
        var bounds = outline.TightBounds;
        using var ink = VectorArt.Filled(look.Ink);
        // Only shrinks: an outline 20 wide is scaled by 0.925 to fit 18.5, a narrow one stays. The
        // shift after it is in the outline's own units, so the drawn shape, not its line of text,
        // ends up centred.
        canvas.Scale(Math.Min(1, WidestLabel / bounds.Width));
        canvas.Translate(-bounds.MidX, -bounds.MidY);
        canvas.DrawPath(outline, ink);
    }

    static void PaintEdge(SKCanvas canvas, ChipLook look)
    {
        const float pixelsPerMillimetre = Size / (MathF.Tau * Radius);
        // Runs one step past the last insert. The band at 0 and the one at 512 are each cut in
        // half by the border of the picture, and the halves meet where the strip closes around the
        // chip.
        for (var i = 0; i <= Inserts; i++)
        {
            Band(InsertWidth, look.Insert);
            Band(StripeWidth, look.Stripe);

            void Band(float width, SKColor colour)
            {
                using var paint = VectorArt.Filled(colour);
                var half = width * pixelsPerMillimetre;
                canvas.DrawRect((i * Size / (float)Inserts) - half, Size, half * 2, EdgeHeight, paint);
            }
        }
    }
}

/*
 * Paints a sealed envelope as the look of a control. Look hands Paint over as the painter, and
 * Paint sets up coordinates with the middle of the area as origin, in which the envelope is 100 by
 * 66. Envelope and Seal draw in those.
 */
using Engine;
using SkiaSharp;
using static Blackjack.Look.Hue;

namespace Blackjack.Look;

/// <summary>A letter from the house with a wax seal, as wide as its area.</summary>
static class LetterArt
{
    public static readonly ControlLook Look = new(Paint) { Reach = 44 };

    static void Paint(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var brush = new Brush(canvas);
        brush.At(area.MidX, area.MidY, () =>
        {
            brush.Box(-48, -28, 100, 66, Thin(0, 170), corner: 3, blur: 4);
            // Flap and folds overshoot the paper by a unit, and the clip trims them to its rounded
            // edge. The shadow and the seal stay outside the clip.
            canvas.Inside(new(-50, -33, 50, 33), 2.4f, _ => Envelope(brush));
            // Only the width sets the scale: an area 150 wide gives 1.5 and a letter 99 high,
            // whatever the height of the area.
            brush.At(0, 7, () => Seal(brush));
        }, area.Width / 100, degrees: -4);
    }

    static void Envelope(Brush brush)
    {
        const string Flap = "M-51 -34 L51 -34 L4 9 Q0 12 -4 9 Z";
        brush.Box(-50, -33, 100, 66, Down(0xF6EFDF, 0xE3D7BC));
        brush.Shape("M-50 34 L0 -6 L50 34 Z", Down(0xFAF4E6, 0xEBE0C8));
        brush.Line("M-50 33 L0 -6 L50 33", Thin(0x9A8A68, 130), 0.45f);
        brush.At(0, 1.6f, () => brush.Shape(Flap, Thin(0x3A2C10, 110), blur: 1.7f));
        brush.Shape(Flap, Down(0xFFFBF1, 0xF1E8D4));
        brush.Line("M-47 -34 L0 6 L47 -34", 0xC79A45, 0.65f);
    }

    static void Seal(Brush brush)
    {
        brush.Oval(0.4f, 1.4f, 11.8f, 11.8f, Thin(0, 130), blur: 1.4f);

        // Wax runs out unevenly.
        for (var drop = 0; drop < 7; drop++)
        {
            var (sine, cosine) = MathF.SinCos(drop * MathF.Tau / 7);
            // Seven blobs around the middle reach between about 11.4 and 12.4, past the disc of
            // 10.4 that covers their centres.
            brush.Dot(5.6f * cosine, 5.6f * sine, 6.3f + (0.5f * MathF.Sin(drop * 5)), 0x98222F);
        }

        brush.Dot(0, 0, 10.4f, Slanted(0xC23A48, 0x98222F, 0x7C1A27));
        // The colours run from dark to light, against those of the disc around it, which makes the
        // middle look pressed in.
        brush.Dot(0, 0, 8.3f, Slanted(0x6A1622, 0x9A2532, 0xB93545));
        SuitArt.Draw(brush.Canvas, Suit.Spades, 0.3f, 0.45f, 9.4f, VectorArt.Hex(0x4A0C15));
        SuitArt.Draw(brush.Canvas, Suit.Spades, 0, 0, 9.4f, VectorArt.Hex(0xC94A57));
    }
}

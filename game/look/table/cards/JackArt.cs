/*
 * Draws the upper half of a jack, with x = 0 as the middle line and y = 0 at the frame's upper
 * edge. Paint works from back to front, and the opaque shapes hide the ends of those before them:
 * the tunic covers the lower shaft, the face covers the top of the neck, and the cap covers the
 * top of the hair. CourtArt supplies the face, the shared colours and the clip that cuts off
 * whatever passes the frame or the card's middle.
 */
using SkiaSharp;
using static Blackjack.Look.CourtArt;

namespace Blackjack.Look;

/// <summary>The jack: halberd, buttoned tunic, and a cap with a feather.</summary>
static class JackArt
{
    static readonly SKColor Hair = VectorArt.Hex(0xB98438);
    static readonly SKColor Shaft = VectorArt.Hex(0x7A5228);

    public static void Paint(SKCanvas canvas, Suit suit, SKColor robe, SKColor trim)
    {
        canvas.At(13, 0, () => PaintHalberd(canvas));
        PaintTunic(canvas, robe, trim);
        PaintHead(canvas);
        PaintCap(canvas, trim);
        // Comes after the cap, as it sits on the front of it, above the gold band.
        SuitArt.Draw(canvas, suit, 0, 7, 2.6f, BrightGold);
    }

    static void PaintHalberd(SKCanvas canvas)
    {
        canvas.Shape("M-0.5 8 L0.5 8 L0.5 37 L-0.5 37 Z", Shaft, Ink, 0.2f);
        canvas.Shape("M0 1.8 L1.1 6 L0 9.2 L-1.1 6 Z", Steel, Ink, 0.22f);
        canvas.Shape("M-0.5 9.2 C-2.4 8.6 -3.8 8.2 -4.6 7.4 C-4.4 10.4 -4.4 12.2 -4.6 15 C-3.6 14 -2.2 13.4 -0.5 13 Z", Steel, Ink, 0.22f);
        canvas.Shape("M0.5 9.8 L3.2 11.1 L0.5 12.4 Z", Gold, Ink, 0.2f);
    }

    static void PaintTunic(SKCanvas canvas, SKColor robe, SKColor trim)
    {
        const string body = "M-17.6 37 L-17.6 33 C-16 29.8 -12.5 28.2 -8 27.2 L-4 26 L4 26 L8 27.2 C12.5 28.2 16 29.8 17.6 33 L17.6 37 Z";
        canvas.Fill(body, robe);
        canvas.Inside(body, () =>
        {
            // The trim strip on top is 0.7 narrower on each side, which leaves two gold borders.
            // Both strips run past the tunic and rely on the clip.
            canvas.Fill("M-3.4 24 L3.4 24 L3.4 38 L-3.4 38 Z", Gold);
            canvas.Fill("M-2.7 24 L2.7 24 L2.7 38 L-2.7 38 Z", trim);
            using var fold = VectorArt.Lined(Gold.WithAlpha(150), 0.2f);
            canvas.Mirrored(() =>
            {
                // Five parallel folds rise 4.5 from the edge of the gold strip towards the
                // shoulder, 2.4 apart.
                for (var i = 0; i < 5; i++) canvas.DrawLine(3.4f, 29 + (i * 2.4f), 16, 24.5f + (i * 2.4f), fold);
            });
        });
        // Drawn after the clipped parts, so that strips and folds don't cover the outline.
        canvas.Line(body, Ink, 0.28f);
        canvas.Bead(0, 31.6f, 0.62f, BrightGold, Ink, 0.16f);
        canvas.Bead(0, 33.9f, 0.62f, BrightGold, Ink, 0.16f);
        canvas.Shape("M-2.2 22.6 L-2.2 26.6 L2.2 26.6 L2.2 22.6 Z", SkinInShadow, Ink, 0.24f);
        const string collar = "M0 28.9 L1.6 25.4 C4.2 24.8 6.4 25.4 8.2 26.9 C6.6 29.4 3.4 30.6 0 28.9 Z";
        // The half collar starts and ends on x = 0, so that its mirror image joins it without a
        // gap.
        canvas.Mirrored(() => canvas.Shape(collar, Ivory, Ink, 0.26f));
    }

    static void PaintHead(SKCanvas canvas)
    {
        canvas.Shape(
            "M-6.9 11.4 C-7.9 15.6 -8 19.6 -7 23 C-5.8 23.9 -4.4 23.7 -3.4 22.8 L-3.4 13 L3.4 13 L3.4 22.8 C4.4 23.7 5.8 23.9 7 23 C8 19.6 7.9 15.6 6.9 11.4 Z",
            Hair, Ink, 0.26f);
        canvas.Mirrored(() => canvas.Line("M6.9 14 C7 17 6.8 20 6.2 23 M5.7 14 C5.8 17 5.6 20 5.1 23", Ink.WithAlpha(150), 0.16f));
        canvas.Save();
        canvas.Translate(0, 0.6f);
        // Narrows the shared face. With the move of 0.6 its top stays at 12 (12 * 0.95 + 0.6),
        // while the chin rises from 24.4 to about 23.8.
        canvas.Scale(0.93f, 0.95f);
        PaintFace(canvas);
        canvas.Restore();
        canvas.Shape("M-5.3 11 C-5.2 14.2 -3 15 0 14.3 C3 15 5.2 14.2 5.3 11 Z", Hair, Ink, 0.24f);
    }

    static void PaintCap(SKCanvas canvas, SKColor trim)
    {
        // The feather goes first, so that the cap hides its lower end.
        canvas.Shape("M5.2 9.2 C9.4 8.6 12.2 5.4 11.4 1.6 C9.6 3.2 7 2.8 4.6 5.4 Z", Ivory, Ink, 0.24f);
        canvas.Line("M5 8.8 C7.8 7.8 9.8 5.6 11 2.4", Ink, 0.18f);
        canvas.Shape("M-7.8 12 C-9.8 8.8 -8.2 5.4 -4 4.5 C0 3.6 5.6 4.2 7.6 7.4 C8.6 9 8.4 10.8 7.8 12 C3 10.4 -3 10.4 -7.8 12 Z", trim, Ink, 0.28f);
        // The lower edge repeats the curve of the cap's lower edge; change both together.
        canvas.Shape(
            "M-7.8 12 C-8.1 11.4 -8.3 10.7 -8.3 10.1 C-3 8.5 3 8.5 8.3 10.1 C8.3 10.8 8.1 11.4 7.8 12 C3 10.4 -3 10.4 -7.8 12 Z",
            Gold, Ink, 0.22f);
    }
}

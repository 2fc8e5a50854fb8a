/*
 * Draws the upper half of a queen, with x = 0 as the middle line and y = 0 at the frame's upper
 * edge. Paint starts with the veil, which lies behind everything, and goes on with gown, head and
 * tiara; the rose comes last, as it lies over veil and shoulder. Most parts are symmetrical, but
 * the rose is on the left only. The head puts the shared face between two layers of hair.
 */
using SkiaSharp;
using static Blackjack.Look.CourtArt;

namespace Blackjack.Look;

/// <summary>The queen: veil, pearls, tiara and a rose.</summary>
static class QueenArt
{
    static readonly SKColor Hair = VectorArt.Hex(0x6B4523);
    static readonly SKColor Leaf = VectorArt.Hex(0x2F6B45);

    public static void Paint(SKCanvas canvas, Suit suit, SKColor robe, SKColor trim)
    {
        canvas.Shape("M-6.6 9.5 C-10.8 13.5 -11.2 22 -12.6 29.5 L12.6 29.5 C11.2 22 10.8 13.5 6.6 9.5 Z", trim, Ink, 0.26f);
        const string veilFolds = "M7.9 12 C9.6 17 9.9 23 10.6 29 M7 13 C8.4 18 8.4 23 8.9 29";
        canvas.Mirrored(() => canvas.Line(veilFolds, Gold.WithAlpha(180), 0.2f));
        PaintGown(canvas, robe);
        PaintHead(canvas);
        PaintTiara(canvas, suit);
        canvas.At(-11.6f, 25.4f, () => PaintRose(canvas));
    }

    static void PaintGown(SKCanvas canvas, SKColor robe)
    {
        const string body = "M-17.5 37 L-17 32.4 C-14 28.6 -8 27.4 -3.2 26.4 L3.2 26.4 C8 27.4 14 28.6 17 32.4 L17.5 37 Z";
        canvas.Fill(body, robe);
        canvas.Inside(body, () => canvas.Mirrored(() =>
        {
            // Five rings around a point near the lower corner of the gown, with radii from 2.4 to
            // 10. Only the arcs inside the gown show, and mirroring repeats them on the left.
            for (var i = 0; i < 5; i++) canvas.Ring(13.5f, 38, 2.4f + (i * 1.9f), Gold.WithAlpha(150), 0.2f);
        }));
        canvas.Line(body, Ink, 0.28f);

        canvas.Shape(
            "M-2.1 22.5 L-2.1 26.2 C-4 27 -5.4 27.4 -6.6 27.7 C-4.6 31.4 -2 33 0 33.4 C2 33 4.6 31.4 6.6 27.7 C5.4 27.4 4 27 2.1 26.2 L2.1 22.5 Z",
            Skin, Ink, 0.26f);
        // Shades the right half, to match the shaded half of the face.
        canvas.Fill("M0 24.3 L0 33.4 C2 33 4.6 31.4 6.6 27.7 C5.4 27.4 4 27 2.1 26.2 L2.1 23 Z", SkinInShadow);
        // Each half of the golden border ends on x = 0 between 33 and 35, where the two meet.
        canvas.Mirrored(() => canvas.Shape("M6.2 27.1 C4.6 31 2 32.6 0 33 L0 35 C3 34.4 6.6 32 8.4 27.8 Z", Gold, Ink, 0.24f));
        // The square makes the string hang: pearl 0 lies at 29, pearls -4 and 4 at 26.92. The step
        // of 1.02 is just over a pearl's width of 1, so they don't overlap.
        for (var i = -4; i <= 4; i++) canvas.Bead(i * 1.02f, 29 - (i * i * 0.13f), 0.5f, Ivory, Ink, 0.16f);
    }

    static void PaintHead(SKCanvas canvas)
    {
        canvas.Shape("M-6.4 12 C-7.6 16 -7 20.8 -4.6 23.2 L-3.6 14 L3.6 14 L4.6 23.2 C7 20.8 7.6 16 6.4 12 Z", Hair, Ink, 0.26f);
        canvas.Save();
        canvas.Translate(0, 0.872f);
        // Makes the shared face narrower and slightly shorter. With the move of 0.872 the height
        // 21.8, near the lips, stays where it was, while the face's top drops from 12 to about
        // 12.4.
        canvas.Scale(0.9f, 0.96f);
        PaintFace(canvas);
        canvas.Restore();
        // The front hair parts in the middle and has to follow the face, as it covers both temples
        // down to 18.6.
        canvas.Shape(
            "M0 11.4 C-2.2 12.2 -4.6 14.6 -4.9 18.6 C-6.4 16 -6.6 13 -5.4 11 L5.4 11 C6.6 13 6.4 16 4.9 18.6 C4.6 14.6 2.2 12.2 0 11.4 Z",
            Hair, Ink, 0.24f);
        canvas.Mirrored(() => canvas.Line("M1.6 11.7 C3.8 12.6 5 14.4 5.3 16.4", Gold.WithAlpha(200), 0.18f));
    }

    static void PaintTiara(SKCanvas canvas, Suit suit)
    {
        canvas.Shape(
            "M-6.4 11.6 L-7.4 7.4 C-6 8 -5 7.6 -4.4 6 C-3.4 7 -2.2 6.6 -1.8 5 C-1.2 3.6 -0.5 2.4 0 1.6 "
                + "C0.5 2.4 1.2 3.6 1.8 5 C2.2 6.6 3.4 7 4.4 6 C5 7.6 6 8 7.4 7.4 L6.4 11.6 C2.4 10.4 -2.4 10.4 -6.4 11.6 Z",
            Gold, Ink, 0.28f);
        canvas.Line("M-6.8 9.9 C-2.4 8.7 2.4 8.7 6.8 9.9", Ink, 0.18f);
        canvas.Mirrored(() =>
        {
            // The pearls sit 0.7 above the two side points of the tiara.
            canvas.Bead(4.4f, 5.3f, 0.62f, Ivory, Ink, 0.2f);
            canvas.Bead(7.4f, 6.7f, 0.62f, Ivory, Ink, 0.2f);
        });
        SuitArt.Draw(canvas, suit, 0, 6.3f, 2.7f, SuitArt.Colour(suit));
    }

    static void PaintRose(SKCanvas canvas)
    {
        // The stem and leaf go first, so that the blossom covers the stem's upper end.
        canvas.Line("M0 1 C0.6 4 1.6 7 3.2 11", Leaf, 0.5f);
        canvas.Shape("M1.2 5.4 C3.2 3.8 4.8 4.2 5.6 5.6 C4 6.6 2.4 6.6 1.2 5.4 Z", Leaf, Ink, 0.18f);
        for (var petal = 0; petal < 5; petal++)
        {
            // The quarter turn taken off puts the first petal straight up, at (0, -1.75); the
            // next, 72 degrees on, lies at about (1.66, -0.54). Neighbours are about 2.06 apart
            // with a radius of 1.5, so each petal overlaps the one before.
            var (sine, cosine) = MathF.SinCos((petal * MathF.Tau / 5) - (MathF.PI / 2));
            canvas.Bead(cosine * 1.75f, sine * 1.75f, 1.5f, Ivory, Ink, 0.22f);
        }

        // Covers the middle, where the petals leave a small gap and their outlines cross.
        canvas.Bead(0, 0, 1.25f, Gold, Ink, 0.22f);
    }
}

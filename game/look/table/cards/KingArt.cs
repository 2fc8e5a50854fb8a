/*
 * Draws the upper half of a king, with x = 0 as the middle line and y = 0 at the frame's upper
 * edge. Paint goes from back to front: sword, robe with its collar, side hair, shared face, beard,
 * crown. The order matters, because each opaque shape hides the loose edges of earlier ones. The
 * trim colour also serves for the sword's grip, the hair and the beard, so these change with the
 * suit: navy for red suits, wine for black ones.
 */
using SkiaSharp;
using static Blackjack.Look.CourtArt;

namespace Blackjack.Look;

/// <summary>The king: sword, ermine collar, beard and crown.</summary>
static class KingArt
{
    public static void Paint(SKCanvas canvas, Suit suit, SKColor robe, SKColor trim)
    {
        // The sword stands on one side only, and the robe drawn next hides the part of the hilt
        // below the shoulder.
        canvas.At(13.2f, 0, () => PaintSword(canvas, trim));
        PaintRobe(canvas, robe);
        canvas.Mirrored(() =>
        {
            canvas.Shape("M4.4 11.6 C7.4 12 8.6 14.4 7.9 17.2 C7.5 19 8.6 20.2 9.4 21.6 C8.6 23.8 6.2 24.4 4.2 23 Z", trim, Ink, 0.26f);
            canvas.Line("M5.6 12.6 C6.8 14.6 6 17 6.2 19 C6.3 20.6 7 21.6 7.8 22.4", Gold.WithAlpha(190), 0.2f);
        });
        // The beard paints a mouth of its own, so the shared lips are left out.
        PaintFace(canvas, lips: false);
        PaintBeard(canvas, trim);
        PaintCrown(canvas, suit, robe);
    }

    static void PaintSword(SKCanvas canvas, SKColor grip)
    {
        canvas.Shape("M-0.9 22 L-0.9 6.2 L0 3.2 L0.9 6.2 L0.9 22 Z", Steel, Ink, 0.22f);
        canvas.Line("M0 6 L0 21.5", Ink, 0.14f);
        canvas.Shape("M-3.1 21.6 L3.1 21.6 L3.1 23 L-3.1 23 Z", Gold, Ink, 0.22f);
        canvas.Shape("M-0.65 23 L0.65 23 L0.65 27.5 L-0.65 27.5 Z", grip, Ink, 0.2f);
        canvas.Bead(0, 28.2f, 1, Gold, Ink, 0.2f);
    }

    static void PaintRobe(SKCanvas canvas, SKColor robe)
    {
        const string body = "M-17.5 37 L-17.5 31.5 C-15 27.6 -9.5 25.9 -5 25 L5 25 C9.5 25.9 15 27.6 17.5 31.5 L17.5 37 Z";
        canvas.Fill(body, robe);
        canvas.Inside(body, () => canvas.Mirrored(() =>
        {
            using var fold = VectorArt.Lined(Gold.WithAlpha(150), 0.2f);
            // The six folds start above the robe and end below it, spreading a little less at the
            // foot (4.5 to 16) than their tops reach (6.8 to 16.3); the clip trims both ends.
            for (var i = 0; i < 6; i++) canvas.DrawLine(6.8f + (i * 1.9f), 24, 4.5f + (i * 2.3f), 38, fold);
        }));
        canvas.Line(body, Ink, 0.28f);

        // No neck is drawn: the inner edge of the collar dips to about 26 in the middle, and the
        // beard, which reaches down to 30, covers it.
        const string collar = "M-9.6 26.2 C-7 29.8 -3.4 31.6 0 32.2 C3.4 31.6 7 29.8 9.6 26.2 L5 24.4 C3 26.6 -3 26.6 -5 24.4 Z";
        canvas.Shape(collar, Ivory, Ink, 0.26f);
        (float X, float Y)[] tails = [(1.5f, 30.1f), (4.4f, 28.9f), (7, 27.1f)];
        canvas.Mirrored(() =>
        {
            foreach (var (x, y) in tails)
                canvas.At(x, y, () => canvas.Fill("M0 -0.75 C0.5 0 0.45 0.7 0 0.9 C-0.45 0.7 -0.5 0 0 -0.75 Z", Ink));
        });
    }

    static void PaintBeard(SKCanvas canvas, SKColor hair)
    {
        canvas.Shape(
            "M-4.9 16.8 C-4.6 19.4 -3.4 20.7 -1.9 20.5 C-1 20.3 -0.5 20.1 0 20.4 C0.5 20.1 1 20.3 1.9 20.5 C3.4 20.7 4.6 19.4 4.9 16.8 "
                + "C5.4 21 4.4 25 2.4 27.2 C1.6 28.2 0.8 29 0 30 C-0.8 29 -1.6 28.2 -2.4 27.2 C-4.4 25 -5.4 21 -4.9 16.8 Z",
            hair, Ink, 0.26f);
        // Leaves an opening of skin in the beard, which reads as the mouth.
        canvas.Fill("M-1.3 22.2 C-0.6 21.8 0.6 21.8 1.3 22.2 C0.6 22.9 -0.6 22.9 -1.3 22.2 Z", Skin);
        const string strands = "M0.7 24.2 C1 26 0.8 27.6 0.1 29 M2.3 23.2 C2.7 25 2.2 26.6 1.4 27.8 M3.8 21.4 C4 23 3.7 24.4 3 25.8";
        canvas.Mirrored(() => canvas.Line(strands, Gold.WithAlpha(190), 0.2f));
    }

    static void PaintCrown(SKCanvas canvas, Suit suit, SKColor robe)
    {
        const string crown = "M-7 12.6 L-8.6 4.6 L-4.6 8 L-3.5 2.8 L0 7 L3.5 2.8 L4.6 8 L8.6 4.6 L7 12.6 C2.6 11.4 -2.6 11.4 -7 12.6 Z";
        canvas.Shape(crown, Gold, Ink, 0.28f);
        // The band shares its lower curve with the crown, so the two must change together. It
        // covers the crown's gold and gets its own upper line next.
        canvas.Fill("M-7 12.6 L-7.4 10.7 C-2.6 9.5 2.6 9.5 7.4 10.7 L7 12.6 C2.6 11.4 -2.6 11.4 -7 12.6 Z", BrightGold);
        canvas.Line("M-7.4 10.7 C-2.6 9.5 2.6 9.5 7.4 10.7", Ink, 0.2f);
        canvas.Mirrored(() =>
        {
            // Each pearl sits 0.5 above a point of the crown: (3.5, 2.8) and (8.6, 4.6).
            canvas.Bead(3.5f, 2.3f, 0.8f, Ivory, Ink, 0.22f);
            canvas.Bead(8.6f, 4.1f, 0.8f, Ivory, Ink, 0.22f);
        });
        SuitArt.Draw(canvas, suit, 0, 4.9f, 3, SuitArt.Colour(suit));

        using var middle = VectorArt.Filled(Wine);
        // Red suits have a wine robe, so all three stones match there; black suits get navy ones
        // at the sides.
        using var side = VectorArt.Filled(robe);
        canvas.DrawOval(0, 11.05f, 0.75f, 0.5f, middle);
        canvas.Mirrored(() => canvas.DrawOval(4.4f, 11.3f, 0.75f, 0.5f, side));
    }
}

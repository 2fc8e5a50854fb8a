/*
 * Paints the framed picture of a king, queen or jack and holds the colours and the face that the
 * three figures share. Paint fills the frame, clips to it, draws one half twice with a half turn
 * between, and lays a band over the seam; the frame lines and corner suits come after the clip is
 * lifted. PaintHalf moves the origin to the middle of the frame's upper edge and picks the figure
 * by rank. The figures call back into PaintFace, in those same coordinates.
 */
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>
/// The framed picture of a court card: half a figure, repeated turned around the middle. Millimetres; the figures are drawn
/// around the card's middle line, from the upper edge of the frame down.
/// </summary>
static class CourtArt
{
    public static readonly SKColor Gold = VectorArt.Hex(0xC79A45);
    public static readonly SKColor BrightGold = VectorArt.Hex(0xEBCB84);
    public static readonly SKColor Ivory = VectorArt.Hex(0xFFFBF0);
    public static readonly SKColor Steel = VectorArt.Hex(0xE9E4D6);
    public static readonly SKColor Ink = SuitArt.Black;
    public static readonly SKColor Wine = VectorArt.Hex(0x8E1B2B);
    public static readonly SKColor Skin = VectorArt.Hex(0xF3DDC2);
    public static readonly SKColor SkinInShadow = VectorArt.Hex(0xE6C7A5);

    /// <summary>
    /// With Top, this leaves a frame from 14.2 to 48.8 across and 8.2 to 79.8 down. It has to stay
    /// centred on the card, or the turned half would not fit it.
    /// </summary>
    const float Left = 14.2f;
    const float Top = 8.2f;

    static readonly SKColor Navy = VectorArt.Hex(0x1B2A4A);
    static readonly SKColor Ground = VectorArt.Hex(0xFBF5E6);

    public static void Paint(SKCanvas canvas, Suit suit, Rank rank)
    {
        // Red suits get a wine robe with navy trim, black suits the reverse.
        var (robe, trim) = SuitArt.IsRed(suit) ? (Wine, Navy) : (Navy, Wine);
        var frame = new SKRect(Left, Top, CardFace.Width - Left, CardFace.Height - Top);
        using var ground = VectorArt.Filled(Ground);
        canvas.DrawRect(frame, ground);

        canvas.Save();
        canvas.ClipRect(frame, SKClipOperation.Intersect, true);
        CardFace.PaintTwice(canvas, () => PaintHalf(canvas, suit, rank, robe, trim));
        PaintBand(canvas, robe);
        // Lifted before the frame is stroked, since the clip would cut off the outer half of the
        // gold line and all of the ink line.
        canvas.Restore();

        using var gold = VectorArt.Lined(Gold, 0.32f);
        canvas.DrawRect(frame, gold);
        // Changes the local rectangle itself, so the ink line runs 0.75 outside the gold one.
        frame.Inflate(0.75f, 0.75f);
        using var ink = VectorArt.Lined(Ink, 0.2f);
        canvas.DrawRect(frame, ink);
        CardFace.PaintTwice(canvas, () => SuitArt.Draw(canvas, suit, Left + 4.4f, Top + 4.9f, 6.2f, SuitArt.Colour(suit)));
    }

    /// <summary>The face that all of them share; a beard hides the lips.</summary>
    public static void PaintFace(SKCanvas canvas, bool lips = true)
    {
        const string face = "M-4.9 12 L-4.9 17.4 C-4.9 21.3 -2.7 24.4 0 24.4 C2.7 24.4 4.9 21.3 4.9 17.4 L4.9 12 Z";
        canvas.Fill(face, Skin);
        // Only the right half is shaded, so this stays outside Mirrored. The outline follows,
        // because the fill would cover part of it.
        canvas.Fill("M0 12 L0 24.4 C2.7 24.4 4.9 21.3 4.9 17.4 L4.9 12 Z", SkinInShadow);
        canvas.Line(face, Ink, 0.26f);
        canvas.Mirrored(() =>
        {
            const string lid = "M1.15 17.05 C2 16.1 3.2 16.1 4.05 17.2";
            const string brow = "M1.15 15.15 C2 14.5 3.2 14.5 4 15.1";
            canvas.Line(brow, Ink, 0.36f);
            canvas.Fill("M1.25 17.05 C2 16.2 3.2 16.2 3.9 17.1 C3.1 17.5 2 17.5 1.25 17.05 Z", Ivory);
            canvas.Dot(2.6f, 16.95f, 0.52f, Ink);
            // Drawn after the white and the pupil, so that the lid lies over their upper edge.
            canvas.Line(lid, Ink, 0.3f);
        });

        const string nose = "M-0.75 15.6 C-0.55 17.4 -0.75 18.6 -1.05 19.5 C-0.6 20 0.6 20 1 19.55";
        canvas.Line(nose, Ink, 0.24f);
        if (!lips) return;
        canvas.Fill("M-1.5 21.5 C-0.9 21 -0.35 21 0 21.25 C0.35 21 0.9 21 1.5 21.5 C0.8 22.3 -0.8 22.3 -1.5 21.5 Z", Wine);
        canvas.Line("M-1.55 21.5 C-0.6 21.7 0.6 21.7 1.55 21.5", Ink, 0.16f);
    }

    static void PaintHalf(SKCanvas canvas, Suit suit, Rank rank, SKColor robe, SKColor trim)
    {
        canvas.Save();
        // The clip is set before the move, while the coordinates are still those of the card. It
        // stops the figures, which are drawn down to about 37, at the card's middle, 35.8 below
        // the frame's edge; otherwise the second half would overlap the first.
        canvas.ClipRect(new(0, 0, CardFace.Width, CardFace.Height / 2), SKClipOperation.Intersect, true);
        canvas.Translate(CardFace.Width / 2, Top);
        PaintRays(canvas);
        if (rank == Rank.King) KingArt.Paint(canvas, suit, robe, trim);
        else if (rank == Rank.Queen) QueenArt.Paint(canvas, suit, robe, trim);
        else JackArt.Paint(canvas, suit, robe, trim);
        canvas.Restore();
    }

    static void PaintRays(SKCanvas canvas)
    {
        using var ray = VectorArt.Lined(Gold.WithAlpha(120), 0.16f);
        // Gives 25 rays around (0, 17), behind the head, up to 83 degrees to either side. Ray 0
        // runs from (0, 5.5) straight up to (0, -23); the frame's clip cuts the ends.
        for (var i = -12; i <= 12; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / 26);
            canvas.DrawLine(sine * 11.5f, 17 - (cosine * 11.5f), sine * 40, 17 - (cosine * 40), ray);
        }
    }

    static void PaintBand(SKCanvas canvas, SKColor robe) => canvas.At(CardFace.Width / 2, CardFace.Height / 2, () =>
    {
        using var ground = VectorArt.Filled(Ground);
        canvas.DrawRect(-18, -1.5f, 36, 3, ground);
        canvas.Line("M-18 -1.5 L18 -1.5 M-18 1.5 L18 1.5", Gold, 0.28f);
        // Nine diamonds from -14.8 to 14.8: the five even ones take the robe's colour, the four
        // odd ones gold.
        for (var i = -4; i <= 4; i++)
            canvas.At(i * 3.7f, 0, () => canvas.Fill("M0 -0.85 L0.62 0 L0 0.85 L-0.62 0 Z", i % 2 == 0 ? robe : Gold));
    });
}

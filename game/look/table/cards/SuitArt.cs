/*
 * Draws the suit marks from SVG path text, filled or as a line, and tells which suits are red. A
 * suit's number picks its outline, so the table has to keep the order of the enum. Both ways of
 * drawing go through canvas.At, which places the mark and scales its box of 100 to the size asked
 * for.
 */
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The four suit marks.</summary>
static class SuitArt
{
    public static readonly SKColor Red = VectorArt.Hex(0xB01E2E);
    public static readonly SKColor Black = VectorArt.Hex(0x181B24);

    // In the order of the suits, each in a box of 100 around the origin.
    static readonly string[] Outlines =
    [
        "M0 46 C-7 36 -20 25 -30 13 C-40 1 -46 -8 -46 -20 C-46 -35 -35 -45 -22 -45 C-12 -45 -4 -39 0 -29 "
            + "C4 -39 12 -45 22 -45 C35 -45 46 -35 46 -20 C46 -8 40 1 30 13 C20 25 7 36 0 46 Z",
        "M0 -49 C9 -32 23 -14 37 0 C23 14 9 32 0 49 C-9 32 -23 14 -37 0 C-23 -14 -9 -32 0 -49 Z",
        "M0 -48 C8 -32 24 -20 34 -8 C42 1 46 8 46 17 C46 30 36 38 25 38 C16 38 8 33 4 25 C5 37 10 45 20 49 L-20 49 "
            + "C-10 45 -5 37 -4 25 C-8 33 -16 38 -25 38 C-36 38 -46 30 -46 17 C-46 8 -42 1 -34 -8 C-24 -20 -8 -32 0 -48 Z",
        "M-22.5 -25 A22.5 22.5 0 1 1 22.5 -25 A22.5 22.5 0 1 1 -22.5 -25 Z M-47 13 A22.5 22.5 0 1 1 -2 13 A22.5 22.5 0 1 1 -47 13 Z "
            + "M2 13 A22.5 22.5 0 1 1 47 13 A22.5 22.5 0 1 1 2 13 Z M-12 -12 L12 -12 L14 10 L5 16 C5 34 10 44 20 49 L-20 49 C-10 44 -5 34 -5 16 L-14 10 Z",
    ];

    public static bool IsRed(Suit suit) => suit is Suit.Hearts or Suit.Diamonds;

    public static SKColor Colour(Suit suit) => IsRed(suit) ? Red : Black;

    public static void Draw(SKCanvas canvas, Suit suit, float x, float y, float size, SKColor colour, float degrees = 0) =>
        canvas.At(x, y, () => canvas.Fill(Outlines[(int)suit], colour), size / 100, degrees);

    public static void DrawLine(SKCanvas canvas, Suit suit, float x, float y, float size, SKColor colour, float width) =>
        canvas.At(x, y, () =>
        {
            // The club is made of overlapping circles and a stem. Simplify joins them into one
            // shape, or the line would also run through the inside of the mark.
            using var pieces = VectorArt.Path(Outlines[(int)suit]);
            using var whole = pieces.Simplify();
            // The line is scaled with the mark, so its width is divided by that scale first: 2 at
            // size 50 becomes 4 in the box, and 2 again on the canvas.
            using var paint = VectorArt.Lined(colour, width * 100 / size);
            canvas.DrawPath(whole, paint);
        }, size / 100);
}

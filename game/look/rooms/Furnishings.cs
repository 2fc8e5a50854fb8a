/*
 * Draws the pieces the rooms share, as extension methods on Brush that a room calls in its own
 * back-to-front order. Floor comes before whatever stands on it, and Lamp before CardTable, so
 * that the table covers the end of the light. The lamp and the table stay on the middle line at
 * 240; a room chooses the height of the lamp, the colour of the cloth, and the top and pattern of
 * the floor. Card and Chips only serve the table and draw in its coordinates.
 */
using SkiaSharp;
using static Blackjack.Look.Hue;

namespace Blackjack.Look;

/// <summary>What stands in every room and makes them one house: the floor, the green lamp and the round card table below it.</summary>
static class Furnishings
{
    /// <summary>
    /// A plain number and not a Hue, because Thin takes one; elsewhere it converts to a Hue by
    /// itself.
    /// </summary>
    public const int Brass = 0xD9AE5E;

    public static readonly Hue PolishedBrass = Across(0x8A6428, 0xF0CE86, 0x8A6428);

    /// <summary>Slabs that run to one vanishing point, told apart by their joints or by every other one being lighter.</summary>
    public static void Floor(this Brush brush, float top, Hue ground, Hue? joints = null, Hue? chequers = null)
    {
        const float Horizon = 195, Slab = 62;
        brush.Box(0, top, Brush.Width, Brush.Height - top, ground);
        for (var row = 0; row < 8; row++)
        {
            for (var column = -5; column < 5; column++)
            {
                using var builder = new SKPathBuilder();
                builder.MoveTo(Corner(column, row));
                builder.LineTo(Corner(column + 1, row));
                builder.LineTo(Corner(column + 1, row + 1));
                // Joints win if both patterns are given. With neither, the slabs get the default
                // colour, which is fully transparent.
                using var paint = joints is { } joint ? VectorArt.Lined(joint.Color, 0.9f) : VectorArt.Filled(chequers?.Color ?? default);
                // A joint stays an open path of the far and right edges, since the neighbours draw
                // the other two; a see-through line drawn twice would look darker. A filled slab
                // needs its fourth corner.
                if (joints == null) builder.LineTo(Corner(column, row + 1));
                using var slab = builder.Detach();
                if (joints != null || (row + column) % 2 == 0) brush.Canvas.DrawPath(slab, paint);
            }
        }

        SKPoint Corner(int column, int row)
        {
            // Corners move away from (240, 195) by a factor of 1.17 a row, which makes the columns
            // meet there. With top at 304, row 0 lies at 304 and row 1 at 195 + 109 * 1.17 =
            // 322.5. The top must lie below 195, or the floor folds up.
            var nearer = MathF.Pow(1.17f, row);
            return new(240 + ((column + 0.5f) * Slab * nearer), Horizon + ((top - Horizon) * nearer));
        }
    }

    public static void Lamp(this Brush brush, float y)
    {
        var cone = Down(Thin(0xFFD99A, 84), Thin(0xFFD08A, 26), Thin(0xFFD08A, 10));
        // The stretch brings the lower corners of the light to 352 from whatever height the lamp
        // hangs: at y = 92 the cone starts at 109 and is 243 high. It only works for y under 335.
        brush.Squeezed(240, y + 17, 1, (335 - y) / 223, () => brush.Shape("M-26 0 L26 0 L128 223 C80 253 -80 253 -128 223 Z", cone, blur: 7));
        brush.Line(240, -4, 240, y - 15, 0x9A7136, 1.6f);
        brush.At(240, y, () =>
        {
            brush.Shape("M-7 -15 L7 -15 L8.5 -9 L-8.5 -9 Z", PolishedBrass);
            brush.Shape("M-33 16 C-33 0 -20 -9.5 0 -9.5 C20 -9.5 33 0 33 16 Z", Across(0x0A2E22, 0x1C6A49, 0x2F8A62, 0x14523A, 0x08261C));
            brush.Line("M-24 4 C-19 -3 -10 -6 -3 -6.4", Thin(0xDDF3E2, 105), 1.6f);
            brush.Box(-34, 15, 68, 3.6f, PolishedBrass);
            brush.Oval(0, 19, 27, 3.4f, 0xFFF3D2);
            brush.Glow(0, 20, 74, 0xFFD593, 128, flat: 0.62f);
        });
    }

    public static void CardTable(this Brush brush, Hue cloth) => brush.At(240, 354, () =>
    {
        brush.Shadow(0, 82, 118, 16);
        brush.Shape(
            "M-15 20 L15 20 C8 45 20 55 17 64 C34 68 52 74 58 84 L-58 84 C-52 74 -34 68 -17 64 C-20 55 -8 45 -15 20 Z",
            Across(0x1C0E08, 0x6B4228, 0x3A2114, 0x150A06));
        brush.Oval(0, 8, 128, 36.5f, Across(0x1E100A, 0x5A3521, 0x7C4D2F, 0x4A2A1A, 0x170C07));
        brush.Oval(0, 0, 128, 36.5f, Across(0x3A2114, 0x8A5835, 0xAE7448, 0x74472B, 0x2E190F));
        brush.Oval(0, 0, 117, 32, 0xE3B669);
        // Darker, Lighter and Across use just the first colour of a cloth that has several.
        brush.Oval(0, 0.5f, 115.6f, 31.2f, Across(cloth.Darker(0.25f), cloth, cloth.Lighter(0.08f), cloth, cloth.Darker(0.25f)));
        brush.Glow(0, 2, 108, cloth.Lighter(0.2f), 200, flat: 0.28f);
        brush.Oval(0, 7.5f, 30, 8.5f, Thin(0xDDBF82, 170), line: 0.9f);
        Card(brush, -5, degrees: 4, Suit.Spades);
        Card(brush, 11, degrees: -3, Suit.Diamonds);
        Chips(brush, 0, 9, 3, 0xA92733);
        Chips(brush, -46, 4, 5, 0x2A56A0);
        Chips(brush, 52, 5, 4, 0x24262D);
    });

    /// <summary>A slim tree that stands on this place.</summary>
    public static void Cypress(this Brush brush, float x, float foot, float halfWide, float height, Hue hue) =>
        brush.Squeezed(x, foot, halfWide, height, () => brush.Shape("M0 -1 C1 -.6 1.1 -.2 .5 0 L-.5 0 C-1.1 -.2 -1 -.6 0 -1 Z", hue));

    /// <summary>
    /// The card is turned inside the squeeze, so it turns first and is flattened afterwards, as a
    /// card lying on the table looks. The other way round it would seem to stand askew.
    /// </summary>
    static void Card(Brush brush, float x, float degrees, Suit suit) => brush.Squeezed(x, -16.5f, 1, 0.42f, () => brush.At(0, 0, () =>
    {
        brush.Box(-9.4f, -12, 21, 30, Thin(0, 95), corner: 2);
        brush.Box(-10.5f, -15, 21, 30, 0xFBF3DF, corner: 2);
        SuitArt.Draw(brush.Canvas, suit, 0, 0, 13, SuitArt.Colour(suit));
    }, degrees: degrees));

    static void Chips(Brush brush, float x, float foot, int count, Hue body)
    {
        const float Thick = 2.7f;
        brush.Shadow(x + 1, foot + 2, 9.5f, 3.5f);
        for (var i = 0; i < count; i++)
        {
            // Chips are stacked from the bottom up, and each covers the top of the one below.
            var y = foot - (i * Thick);
            brush.Box(x - 8, y - Thick, 16, Thick, body.Darker(0.38f));
            brush.Oval(x, y, 8, 3.3f, body.Darker(0.38f));
            // The outer two marks sit 1 higher than the middle one, which follows the curve of the
            // rim.
            for (var insert = -1; insert <= 1; insert++) brush.Box(x + (insert * 5.4f) - 0.9f, y - (insert * insert), 1.8f, 2.4f, 0xE2DAC6);
            brush.Oval(x, y - Thick, 8, 3.3f, body);
        }

        brush.Oval(x, foot - (count * Thick), 4.9f, 2, 0xF7F0DF);
    }
}

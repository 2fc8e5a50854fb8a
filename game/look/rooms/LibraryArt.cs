/*
 * Paints the library from back to front. The wall, Bookcases, Fireplace and Ladder come before the
 * floor, which covers whatever reaches below 304; then follow the rug, the lamp, the chairs and
 * the table, which overlaps the chairs. Bookcases passes one Chance through all its calls to
 * Shelf, so the books depend on the order of the cases and on every draw made before them.
 */
using Engine;
using static Blackjack.Look.Hue;

namespace Blackjack.Look;

/// <summary>Books up to the ceiling, a fire, and two wing chairs on a rug.</summary>
static class LibraryArt
{
    /// <summary>
    /// Clear height for books. Bookcases adds 5 for the board that Shelf paints below it, so those
    /// two numbers must change together.
    /// </summary>
    const float ShelfHeight = 42;

    static readonly int[] Bindings =
        [0x6E1F2A, 0x8E3038, 0x1F3A5C, 0x2C4F73, 0x1E5240, 0x2F6B50, 0xA87838, 0x7A4A2A, 0xD8C8A0, 0x4A2A3C, 0x35506A, 0x9A5A30];

    public static void Paint(Brush brush, Hue cloth)
    {
        brush.Box(0, 0, Brush.Width, 310, Down(0x3A2114, 0x2A160D));
        Bookcases(brush);
        Fireplace(brush);
        Ladder(brush);
        brush.Floor(304, Down(0x5A3521, 0x24130B), joints: Thin(0x1A0D07, 150));
        brush.Glow(240, 312, 170, 0xFF9A48, 120, flat: 0.24f);
        foreach (var (half, wool) in new[] { (214, 0x5E1824), (204, 0xC79A45), (201, 0x1B2A4A), (186, 0x7E2230) })
        {
            // The rings go from large to small, each leaving a border of the one before. Their
            // height is not in proportion to their width: 214 gives 39.8 and 186 gives 32.2, and
            // below about 67 it would turn negative.
            brush.Oval(240, 414, half, (half * 0.27f) - 18, wool);
        }

        brush.Box(0, 372, Brush.Width, 78, Down(Thin(0x140805, 0), Thin(0x140805, 150)));
        brush.Lamp(92);
        brush.OnBothSides(() => WingChair(brush));
        brush.CardTable(cloth);
        brush.DarkCorners(0.59f);
    }

    static void Bookcases(Brush brush)
    {
        // The same books stand there on every visit.
        var chance = new Chance(7);
        foreach (var (x, width, shelves) in new[] { (10, 70, 6), (90, 70, 6), (172, 136, 2), (320, 70, 6), (400, 70, 6) })
        {
            // Shelves follow at steps of 47. Six of them start at 22 and end, board included, at
            // 304, where the floor begins; the two in the middle end at 116, just above the
            // chimney breast at 118.
            for (var i = 0; i < shelves; i++) Shelf(brush, chance, x, 22 + (i * (ShelfHeight + 5)), width);
        }

        // Posts come after the shelves to cover the ends of their boards, which stick out by 2 on
        // either side.
        foreach (var x in new[] { 2, 82, 162, 310, 390, 470 })
        {
            brush.Box(x, 14, 9, 290, Across(0x8A5835, 0x5E3822, 0x2A160D));
            brush.Box(x + 4, 20, 1, 280, Thin(0xE0B060, 120));
        }

        brush.Box(0, 4, Brush.Width, 13, Down(0x8A5835, 0x3E2315));
        brush.Box(0, 16, Brush.Width, 1.2f, Thin(0xE0B060, 170));
    }

    static void Shelf(Brush brush, Chance chance, float left, float top, float width)
    {
        var foot = top + ShelfHeight;
        brush.Box(left, top, width, ShelfHeight, 0x120A06);
        // The thickness of the next book is drawn in the condition. The first one that does not
        // fit in the room left ends the shelf, which leaves a gap of less than 10 at the right.
        for (float x = left + 1.5f, thick; (thick = chance.Between(4.6f, 10)) < left + width - x; x += thick)
        {
            // Skips about one book in 13. The loop still moves on by its thickness, and so a hole
            // stays in the row.
            if (chance.Int(13) == 0) continue;
            var height = ShelfHeight * chance.Between(0.66f, 0.92f);
            Hue binding = Bindings[chance.Int(Bindings.Length)];
            brush.Box(x, foot - height, thick - 0.5f, height, Across(binding.Lighter(0.1f), binding, binding.Darker(0.45f)));
            if (chance.Int(3) == 0) continue;
            // Bands are placed by a share of the height, measured from the foot, so they stay on
            // the book whether it is 27.7 or 38.6 high.
            foreach (var band in new[] { 0.84f, 0.22f }) brush.Box(x + 0.7f, foot - (height * band), thick - 1.9f, 1, Thin(0xE9C67C, 200));
        }

        // Shade under the board above; it has to come after the books to fall on them.
        brush.Box(left, top, width, 13, Down(Thin(0, 165), Thin(0, 0)));
        brush.Box(left - 2, foot, width + 4, 5, Down(0x9A6640, 0x4A2A1A));
    }

    static void Fireplace(Brush brush)
    {
        const string Hearth = "M190 228 L291 228 L291 304 L190 304 Z";
        brush.Box(171, 118, 139, 186, Down(0x4A2B1B, 0x2E190F));
        brush.Box(164, 204, 153, 9, Down(0xE8DDC4, 0xA79A80));
        brush.Box(172, 213, 137, 91, Down(0xCFC3A8, 0x94866C));
        brush.Shape(Hearth, 0x0D0705);
        // The glow reaches much further than the opening, and the clip keeps it off the stone.
        brush.Inside(Hearth, () =>
        {
            brush.Glow(240, 300, 76, 0xFF8A2E, 235);
            brush.Glow(240, 300, 44, 0xFFD27A, 235);
            brush.Shape("M212 304 Q208 286 220 266 Q231 276 232 288 Q240 270 238 252 Q257 268 254 290 Q261 283 262 272 Q274 288 268 304 Z", 0xF59A3A);
            brush.Shape("M222 304 Q222 290 229 278 Q237 286 239 294 Q245 284 244 272 Q256 288 252 304 Z", 0xFFE2A0);
            // The log lies over the foot of the flames and is therefore painted after them.
            brush.Box(204, 297, 74, 7, 0x2A140B);
        });
        brush.Line(Hearth, 0xC79A45, 2);
        brush.Oval(240, 162, 32, 32, Thin(0, 130), blur: 4);
        brush.Dot(240, 160, 32, Furnishings.PolishedBrass);
        brush.Dot(240, 160, 27, Down(0x6A8794, 0x2E4650, 0x1A2A30));
        brush.Shape("M222 176 L244 138 L252 142 L230 181 Z", Thin(0xFFFFFF, 34));
    }

    static void Ladder(Brush brush)
    {
        const string Sides = "M352 62 L338 312 M374 62 L367 312";
        brush.Box(316, 66, 164, 2.6f, Furnishings.Brass);
        brush.Line(Sides, 0x1E100A, 6);
        brush.Line(Sides, 0xB98250, 3.8f);
        // The factors are the slopes of the two sides, 14 / 250 and 7 / 250, so the rungs end on
        // them and grow longer downwards: at y = 288 a rung runs from 339.3 to 367.7.
        for (var y = 84f; y < 300; y += 25.5f) brush.Line(352 - ((y - 62) * 0.056f), y, 374 - ((y - 62) * 0.028f), y, 0xA06C40, 3);
    }

    static void WingChair(Brush brush)
    {
        brush.Shadow(66, 424, 62, 10);
        brush.Line("M26 404 L22 426 M104 408 L108 426", 0x2A160D, 6);
        brush.Shape(
            "M14 270 C20 250 66 246 78 262 Q84 280 84 330 L112 338 Q122 344 116 364 L112 408 Q66 418 18 406 Q4 340 14 270 Z",
            Across(0x4A121C, 0x8E2B36, 0x6A1A26, 0x3A0E16));
        brush.Shape("M26 276 C34 262 62 260 70 270 Q75 296 75 346 L30 346 Q21 308 26 276 Z", Across(0x7A2430, 0xA63C46, 0x7A2430));
        // Three rows of three: the remainder picks the column and the whole quotient the row, so
        // button 5 sits at (63, 302).
        for (var button = 0; button < 9; button++) brush.Dot(37 + (button % 3 * 13), 284 + (button / 3 * 18), 1.5f, 0x3A0E16);
        // The seat covers the lower edge of the back cushion, which ends at 346.
        brush.Shape("M30 346 L78 344 Q104 347 108 360 L104 374 L30 372 Z", Down(0xB04A52, 0x6A1A26));
        brush.Line("M84 331 L112 339 Q120 344 116 360 M15 270 C21 251 65 247 77 262", Thin(0xD98A86, 140), 1.6f);
    }
}

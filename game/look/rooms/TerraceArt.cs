/*
 * Paints a seaside terrace at dusk as the ground of a card table. Paint works from far to near,
 * and later steps cover parts of earlier ones: sky, sea, cypresses, floor, balustrade and bulbs,
 * then the lamp light, the table and the dark corners. Sky and Sea take their scattered values
 * from one shared Chance, so the order of the two, and the number of values drawn in the first,
 * decide where houses and waves fall.
 */
using Engine;
using SkiaSharp;
using static Blackjack.Look.Hue;

namespace Blackjack.Look;

/// <summary>Dusk over the sea, behind a stone balustrade with lanterns and a string of bulbs.</summary>
static class TerraceArt
{
    const int Iron = 0x2A2018;

    public static void Paint(Brush brush, Hue cloth)
    {
        var chance = new Chance(4);
        Sky(brush, chance);
        Sea(brush, chance);
        foreach (var (x, halfWide, height) in new[] { (20, 21, 236), (54, 16, 186), (458, 20, 214) })
        {
            brush.Cypress(x, 330, halfWide, height, Across(0x142A2C, 0x1E3E3A, 0x3C4A40));
        }

        brush.Floor(322, Down(0x8C6F70, 0x2E2A3C), joints: Thin(0x231E2E, 130));
        Balustrade(brush);
        brush.OnBothSides(() => Bulbs(brush));
        brush.Lamp(116);
        brush.Glow(240, 380, 210, 0xFFC98A, 70, flat: 0.28f);
        brush.CardTable(cloth);
        brush.DarkCorners(0.51f);
    }

    static void Sky(Brush brush, Chance chance)
    {
        brush.Box(0, 0, Brush.Width, 253, Down(0x15203F, 0x262A4F, 0x37355F, 0x664466, 0x9C5B69, 0xE08A5E, 0xF8C987));
        for (var star = 0; star < 46; star++)
        {
            // The height is drawn first because it also sets the strength, from 210 at the top
            // down to about 19 at 118, so that stars fade towards the bright horizon.
            var y = chance.Between(0, 118);
            brush.Dot(chance.Between(0, Brush.Width), y, chance.Between(0.5f, 1.1f), Thin(0xFFF6DF, 210 * (1 - (y / 130))));
        }

        brush.Glow(366, 62, 46, 0xFFE6B8, 110);
        brush.Shape("M366 44 A18 18 0 1 0 384 66 A15 15 0 1 1 366 44 Z", 0xFFF1CF);
        foreach (var (x, y, half) in new[] { (90, 150, 110), (330, 172, 140), (180, 196, 160), (420, 136, 80) })
        {
            brush.Oval(x, y, half, 3.6f, Thin(0xF3A983, 110), blur: 2.4f);
        }

        brush.Glow(214, 250, 150, 0xFFD9A0, 190, flat: 0.6f);
    }

    static void Sea(Brush brush, Chance chance)
    {
        brush.Shape("M300 253 Q336 232 376 222 Q410 208 480 203 L480 256 Z", 0x7A4E68);
        brush.Shape("M360 254 Q400 242 430 232 Q452 224 480 220 L480 256 Z", 0x4A3554);
        brush.Shape("M0 256 L0 214 Q30 218 66 232 Q104 240 150 254 Z", 0x553A58);
        for (var house = 0; house < 16; house++) brush.Dot(chance.Between(410, 480), chance.Between(240, 250), 0.9f, 0xFFDFA0);
        // Starts one unit above the lower end of the sky, so no gap shows, and covers the feet of
        // the headlands, which reach down to 256. The boat has to come after it.
        brush.Box(0, 252, Brush.Width, 72, Down(0xD98E6C, 0x6F4F74, 0x2C2F55));
        for (var wave = 0; wave < 34; wave++)
        {
            var width = chance.Between(8, 38) * (1 + (wave * 0.05f));
            // The path of light widens towards the viewer: the middle strays up to 7 from 214 for
            // the first wave and up to 46.6 for the last, while the strength falls from 190 to 58.
            var middle = 214 + (chance.Between(-0.5f, 0.5f) * (14 + (wave * 2.4f)));
            brush.Box(middle - (width / 2), 254 + (wave * 1.75f), width, 1, Thin(0xFFE3B0, 190 - (wave * 4)));
        }

        brush.Shape("M86 256 L90 243 L101 256 Z", 0xFBEFD6);
        brush.Shape("M84 256.5 L103 256.5 L100 259.5 L87 259.5 Z", 0x3A2B48);
    }

    static void Balustrade(Brush brush)
    {
        const string Baluster = "M-3 0 L3 0 C3 8 7.5 14 7.5 24 C7.5 32 3 34 3.4 41 L-3.4 41 C-3 34 -7.5 32 -7.5 24 C-7.5 14 -3 8 -3 0 Z";
        // Balusters reach from 276 to 317, so the lower rail, painted afterwards from 316 on,
        // hides their feet.
        for (var i = 0; i < 21; i++) brush.At(12 + (i * 22.8f), 276, () => brush.Shape(Baluster, Across(0xD8B8A0, 0xA88C88, 0x5A4A5C)));
        brush.Box(0, 316, Brush.Width, 9, Down(0xCDB0A0, 0x6A5664));
        brush.Box(0, 266, Brush.Width, 10, Down(0xF0D2B4, 0x9A7E80));
        foreach (var x in new[] { 126, 354 }) brush.At(x, 257, () => LanternOnPost(brush));
    }

    static void LanternOnPost(Brush brush)
    {
        // With the origin at 257 the post spans 262 to 326, and so covers both rails.
        brush.Box(-14, 5, 28, 64, Across(0xE6C8AE, 0xB09490, 0x6A5664));
        brush.Box(-17, 0, 34, 8, Down(0xF6DCC0, 0xA88C88));
        brush.Glow(0, -19, 52, 0xFFC36E, 205);
        brush.Box(-8, -30, 16, 27, Down(0xFFE9B4, 0xFFB858));
        brush.Line("M-8.5 -30 L-8.5 -2 M0 -30 L0 -2 M8.5 -30 L8.5 -2", Iron, 1.7f);
        brush.Shape("M-12 -29 L0 -40 L12 -29 Z M-11 -3 L11 -3 L11 1 L-11 1 Z", Iron);
        brush.Oval(0, -43.5f, 3.4f, 3.4f, Iron, line: 1.6f);
    }

    static void Bulbs(Brush brush)
    {
        const string Wire = "M-4 96 C90 150 170 128 240 78";
        brush.Line(Wire, 0x241C2C, 1.3f);
        using var path = VectorArt.Path(Wire);
        using var along = new SKPathMeasure(path);
        for (var bulb = 1; bulb < 8; bulb++)
        {
            // Measured by length along the curve, so the bulbs hang at equal distances however the
            // wire bends. Counting 1 to 7 of 8 leaves both ends free.
            var place = along.GetPosition(along.Length * bulb / 8);
            brush.Glow(place.X, place.Y + 5, 15, 0xFFC978, 200);
            brush.Oval(place.X, place.Y + 5, 2.6f, 3.4f, 0xFFF0C8);
        }
    }
}

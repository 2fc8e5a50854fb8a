/*
 * Paints the desk from back to front, because what comes later covers what lies under it. Paint
 * lays the wood, its grain and the light, places the notebook and the pen with At, and darkens the
 * corners last. Notebook and Pen draw around an origin of their own, so Paint alone settles where
 * they lie, how large they are and at what angle.
 */
using Engine;
using static Blackjack.Look.Hue;

namespace Blackjack.Look;

/// <summary>The closed notebook of the daily challenge on a desk in lamplight, with an ace for a bookmark and a pen beside it.</summary>
static class DeskArt
{
    static readonly Hue Gilt = Slanted(0xFFF3CF, 0xDDB463, 0xB5842F);
    static readonly Hue PenGold = Across(0x7A5620, 0xFFF3CF, 0xDDB463, 0x4A3312);

    public static void Paint(Brush brush)
    {
        var chance = new Chance(12);
        brush.Box(0, 0, Brush.Width, Brush.Height, Down(0x5E3822, 0x4A2A1A, 0x2A160D));
        for (var i = 0; i < 70; i++)
        {
            // A streak takes five draws from chance, two here and three in the line below, so one
            // draw more or less changes the streaks after it. Starting as far left as -120 lets
            // streaks come in over the edge.
            var (x, y) = (chance.Between(-120, 360), chance.Between(0, Brush.Height));
            var grain = i % 3 == 0 ? Thin(0x9A6640, 50) : Thin(0x180C06, 75);
            brush.Line(x, y, x + chance.Between(120, 440), y + chance.Between(-3, 3), grain, chance.Between(0.7f, 2.2f));
        }

        brush.Line("M0 150 L480 150 M0 300 L480 300", Thin(0x140A05, 190), 2);
        brush.Glow(230, 170, 400, 0xFFBC70, 170);
        brush.At(228, 222, () => Notebook(brush), scale: 0.96f, degrees: -9);
        brush.At(398, 262, () => Pen(brush), degrees: 17);
        brush.DarkCorners(0.68f);
    }

    static void Notebook(Brush brush)
    {
        brush.Box(-116, -146, 258, 332, Thin(0, 190), corner: 16, blur: 13);
        // The ace comes before the pages and the cover so that they hide its foot: it spans -196
        // to -136, the cover begins at -164, and the letter ends at -172, just clear of it.
        brush.At(22, -196, () =>
        {
            brush.Box(0, 0, 88, 60, 0xFBF7EC, corner: 5);
            brush.Line("M8 24 L14 7 L20 24 M10.4 18.5 L17.6 18.5", SuitArt.Red, 2.6f);
        }, degrees: 5);
        brush.Box(-116, -158, 252, 336, Across(0xE9DEC4, 0xFBF7EC, 0xCDBF9E), corner: 13);
        brush.Line("M-110 171.5 L128 171.5 M-110 174.5 L126 174.5", Thin(0xA8987A, 140), 0.8f);
        brush.Box(-124, -164, 254, 332, Slanted(0xA23744, 0x7E2230, 0x4E121D), corner: 14);
        brush.Shape("M-124 -150 Q-124 -164 -110 -164 L-92 -164 L-92 168 L-110 168 Q-124 168 -124 154 Z", Across(0x3A0C15, 0x74202C, 0x4E121D));
        brush.Frame(-76, -146, 188, 296, Gilt, 2.4f, corner: 8);
        brush.Frame(-69, -139, 174, 282, Gilt, 1, corner: 5);
        foreach (var (y, degrees) in new[] { (-164, 0), (168, 90) })
        {
            // One corner piece serves twice: turned by 90 degrees, its right angle at (1, -1)
            // moves to (1, 1) and fits the lower corner.
            brush.At(130, y, () => brush.Shape("M1 -1 L-34 -1 Q-22 22 1 34 Z", Gilt), degrees: degrees);
        }

        brush.Oval(18, -8, 58, 58, Gilt, line: 2);
        brush.Oval(18, -8, 52, 52, Gilt, line: 1);
        var star = IconShapes.Named("star").Filled;
        brush.At(19.4f, -6.2f, () => brush.Shape(star, Thin(0x2E0810, 190)), scale: 4.3f);
        brush.At(18, -8, () => brush.Shape(star, Gilt), scale: 4.3f);
        brush.Shape("M-60 168 L-44 168 L-44 214 L-52 205 L-60 214 Z", Down(0x1B5A42, 0x2F8A62));
    }

    static void Pen(Brush brush)
    {
        brush.Box(-2, -110, 22, 240, Thin(0, 170), corner: 9, blur: 6);
        brush.Shape("M-9 -112 C-9 -122 9 -122 9 -112 L9 66 L-9 66 Z", Across(0x16130F, 0x5A5248, 0x1C1813, 0x0A0806));
        brush.Box(-9.6f, -30, 19.2f, 8, PenGold);
        brush.Box(-9.6f, 62, 19.2f, 6, PenGold);
        brush.Shape("M4 -104 L8 -104 L8 -46 L5.6 -42 L4 -46 Z", Gilt);
        brush.Shape("M-7 68 L7 68 L5 92 L0 112 L-5 92 Z", PenGold);
        brush.Line(0, 90, 0, 110, 0x4A3312, 1);
    }
}

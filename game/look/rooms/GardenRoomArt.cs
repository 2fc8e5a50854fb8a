/*
 * Paints the garden room from back to front: wall, windows, floor, light, lamp, table, and the
 * palms last because they stand nearest. Window clips to its arch and has Garden paint the whole
 * landscape inside it. As the landscape keeps the same coordinates for the three windows, the
 * views join into one. Palm builds a plant from a pot and the turned, resized copies of a single
 * Frond.
 */
using static Blackjack.Look.Hue;

namespace Blackjack.Look;

/// <summary>Arched glass before an evening garden, a chequered floor, and palms in brass pots.</summary>
static class GardenRoomArt
{
    const int Bars = 0x0B211C;
    const float Sill = 296;

    static readonly (float X, float Height, float HalfWide)[] Cypresses =
        [(30, 150, 11), (108, 128, 9), (178, 120, 9), (206, 104, 8), (352, 120, 9), (386, 146, 11), (452, 132, 10)];

    /// <summary>Those at the back come first.</summary>
    static readonly (float Length, float Degrees)[] Fronds = [(168, -34), (190, 4), (150, 62), (176, -14), (160, 28), (118, -62), (104, 50)];

    public static void Paint(Brush brush, Hue cloth)
    {
        brush.Box(0, 0, Brush.Width, 300, Down(0x123A33, 0x0F3029));
        // The numbers must agree with the arch: it runs from 4 to 128, so its middle is 66 and its
        // half width 62, and its top is 122 - 62 = 60.
        Window(brush, "M4 296 L4 122 A62 62 0 0 1 128 122 L128 296 Z", x: 66, half: 62, top: 60);
        Window(brush, "M162 296 L162 104 A78 78 0 0 1 318 104 L318 296 Z", x: 240, half: 78, top: 26);
        Window(brush, "M352 296 L352 122 A62 62 0 0 1 476 122 L476 296 Z", x: 414, half: 62, top: 60);
        brush.Floor(Sill, Down(0x59735F, 0x243C33), chequers: Thin(0xE6DCBD, 165));
        // Painted after the floor to cover the seam between it and the windows.
        brush.Box(0, Sill - 3, Brush.Width, 4.5f, Bars);
        brush.Box(0, Sill, Brush.Width, 154, Down(Thin(0x0A1F19, 10), Thin(0x071611, 205)));
        brush.Glow(262, 306, 150, 0xFFDFA6, 95, flat: 0.22f);
        brush.Lamp(112);
        brush.CardTable(cloth);
        brush.OnBothSides(() => Palm(brush));
        brush.DarkCorners(0.47f);
    }

    static void Window(Brush brush, string arch, float x, float half, float top)
    {
        brush.Inside(arch, () =>
        {
            Garden(brush);
            for (var bar = -1; bar <= 1; bar++) brush.Line(x + (bar * half / 2), top, x + (bar * half / 2), Sill, Bars, bar == 0 ? 3.2f : 2.2f);
            // Crossbars begin where the arch starts to curve. The limit of 20 above the sill keeps
            // one from crowding it: the middle window gets 104, 162 and 220, but not 278.
            for (var y = top + half; y < Sill - 20; y += 58) brush.Line(x - half, y, x + half, y, Bars, 2.4f);
        });
        // The frame is drawn outside the clip, which would cut away the outer half of its stroke.
        brush.Line(arch, Bars, 6);
        brush.Line(arch, Thin(0xC79A45, 190), 1.1f);
    }

    /// <summary>Each nearer row of trees is darker.</summary>
    static void Garden(Brush brush)
    {
        brush.Box(0, 20, Brush.Width, 280, Down(0x3F7F86, 0x6FA397, 0xB0C5A1, 0xF2D9A0, 0xF6C77E));
        brush.Glow(292, 214, 120, 0xFFE9B8, 210);
        brush.Shape(
            "M0 300 L0 208 Q24 196 44 202 Q70 184 98 206 Q128 182 156 208 Q186 196 210 212 Q240 200 268 214 Q302 192 332 210 "
                + "Q364 184 396 206 Q436 188 480 204 L480 300 Z",
            0x7FA98A);
        brush.Shape(
            "M0 300 L0 232 Q28 222 52 229 Q80 214 112 236 Q148 226 182 242 Q216 232 250 244 Q286 232 322 242 Q358 218 394 238 "
                + "Q436 224 480 235 L480 300 Z",
            0x4B8069);
        foreach (var (x, height, halfWide) in Cypresses) brush.Cypress(x, 264, halfWide, height, 0x2F6450);
        // This ground rises above 264, where the cypresses have their feet, and so must come after
        // them to hide those.
        brush.Shape("M0 300 L0 260 Q60 252 140 260 Q240 264 310 258 Q400 260 480 258 L480 300 Z", 0x24543F);
        brush.Shape("M226 262 L254 262 L300 300 L180 300 Z", Down(Thin(0xF3D9A0, 210), Thin(0xE9C98C, 90)));
    }

    static void Palm(Brush brush)
    {
        brush.Shadow(46, 428, 46, 9);
        brush.Shape("M16 368 L76 368 L68 426 C66 430 26 430 24 426 Z", Across(0x6E4A1C, Furnishings.Brass, 0x9A6E2E, 0x4A3012));
        brush.Box(13, 363, 66, 7, Furnishings.PolishedBrass);
        for (var i = 0; i < Fronds.Length; i++)
        {
            // The first three fronds are the ones at the back and get the darker green, so this
            // count depends on the order of the table. Equal colours in pairs keep the two halves
            // of a leaf distinct.
            var green = i < 3 ? Across(0x0F3B2C, 0x0F3B2C, 0x1F5F46, 0x1F5F46) : Across(0x1C5B42, 0x1C5B42, 0x3C8A63, 0x3C8A63);
            // A frond is drawn 160 long, pointing up from its root, hence the division: a length
            // of 190 gives a scale of 1.19.
            brush.At(46, 366, () => Frond(brush, green), Fronds[i].Length / 160, Fronds[i].Degrees);
        }
    }

    static void Frond(Brush brush, Hue green)
    {
        brush.Shape("M0 0 C28 -35 28 -109 0 -160 C-28 -109 -28 -35 0 0 Z", green);
        brush.Line(0, 0, 0, -150, Thin(0x79A97E, 190), 0.9f);
        for (var rib = 1; rib < 7; rib++)
        {
            // Ribs are shortest near the tip and longest halfway, to stay within the leaf: rib 1
            // reaches 11.6, rib 3 reaches 18 and rib 6 only 6.5.
            var (y, reach) = (-160f * rib / 7, 18 * MathF.Sin(MathF.PI * (rib + 0.7f) / 7.6f));
            brush.Canvas.Mirrored(() => brush.Line(0, y, reach, y - 16, Thin(0x0E3524, 120), 0.7f));
        }
    }
}

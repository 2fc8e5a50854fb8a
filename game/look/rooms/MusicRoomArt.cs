/*
 * Paints the music room from back to front. Wall and Window come first, then the curtains over the
 * edges of the glass, and the floor with a skirting that hides where they end. Piano and
 * Candelabra stand on that floor, and the card table covers part of the piano. Things that come in
 * pairs are drawn for the left side only and repeated by OnBothSides. Several outlines are kept as
 * text so that a fill and a line can share them.
 */
using Engine;
using static Blackjack.Look.Hue;

namespace Blackjack.Look;

/// <summary>The moon between heavy curtains, a grand piano and three candles.</summary>
static class MusicRoomArt
{
    const int Lacquer = 0x0C090B;

    public static void Paint(Brush brush, Hue cloth)
    {
        Wall(brush);
        Window(brush);
        brush.OnBothSides(() => Curtain(brush));
        // Left open, so that the gold trim follows only the lower edge; the fill adds the two
        // upper corners and closes it.
        const string Hem = "M140 30 C160 44 180 30 200 42 C220 30 260 30 280 42 C300 30 320 44 340 30";
        brush.Shape(Hem + " L340 14 L140 14 Z", Down(0xA83650, 0x5A1022));
        brush.Line(Hem, 0xE9C67C, 1.6f);
        brush.Floor(304, Down(0x7A4A38, 0x2A1420), joints: Thin(0x2A1218, 130));
        // Painted after the floor to cover the seam at 304 together with the feet of the window
        // and the curtains.
        brush.Box(0, 298, Brush.Width, 7, Down(0x7A4464, 0x2A1024));
        brush.Glow(240, 320, 150, 0x9FC0DC, 70, flat: 0.2f);
        Piano(brush);
        // Candelabra draws its foot 200 below its origin, which puts it at 386 on the floor.
        brush.At(400, 186, () => Candelabra(brush));
        brush.Lamp(100);
        brush.CardTable(cloth);
        brush.DarkCorners(0.59f);
    }

    static void Wall(Brush brush)
    {
        brush.Box(0, 0, Brush.Width, 306, Down(0x4A2140, 0x5E2A4C, 0x3A1832));
        brush.OnBothSides(() =>
        {
            brush.Frame(98, 44, 76, 188, Thin(Furnishings.Brass, 150), 1.4f, corner: 5);
            // Set in by 6 on every side, so its width and height are 12 less than those of the
            // outer frame.
            brush.Frame(104, 50, 64, 176, Thin(Furnishings.Brass, 70), 0.9f, corner: 3);
        });
        brush.Box(0, 0, Brush.Width, 16, Down(0x6E3A5C, 0x3A1832));
        brush.Line("M0 17 L480 17 M0 251 L480 251", Thin(Furnishings.Brass, 140), 2);
    }

    static void Window(Brush brush)
    {
        const string Glass = "M186 306 L186 96 C186 54 212 34 240 34 C268 34 294 54 294 96 L294 306 Z";
        var chance = new Chance(8);
        brush.Shape(Glass, Down(0x14203F, 0x2A4468, 0x587A94));
        brush.Inside(Glass, () =>
        {
            // Two draws a star, across the width of the glass. The moon comes later and hides the
            // stars that fall behind it.
            for (var star = 0; star < 26; star++) brush.Dot(chance.Between(186, 294), chance.Between(40, 170), 0.8f, Thin(0xFFF6DF, 190));
            brush.Glow(264, 152, 48, 0xDDE9F6, 130);
            brush.Dot(264, 152, 11.5f, 0xF6F3E4);
            brush.Dot(260, 149, 2.2f, 0xD9D6C8);
            brush.Dot(268, 155, 2.7f, 0xDEDBCC);
            brush.Shape("M180 306 L180 246 Q204 234 232 238 Q258 228 300 232 L300 306 Z", 0x152A3C);
        });
        // Frame and bars follow outside the clip, which would halve the stroke along the edge.
        brush.Line(Glass, 0xE6DCC6, 5);
        brush.Line("M240 34 L240 306 M186 112 L294 112 M186 176 L294 176", 0xE6DCC6, 2.6f);
    }

    static void Curtain(Brush brush)
    {
        brush.Shape(
            "M146 20 L224 20 C222 78 206 128 178 166 C172 200 178 260 184 306 L142 306 C148 220 150 120 146 20 Z",
            Across(0x5A1022, 0xA03048, 0x6E1830, 0xB33C54, 0x741A32, 0xA83650, 0x5A1022));
        // The folds run together near y = 168, where the curtain is tied. The tie is painted over
        // them, and so has to come last.
        brush.Line(
            "M156 22 Q157 110 160 168 Q155 240 152 306 M176 22 Q173 110 165 168 Q161 240 161 306 "
                + "M196 22 Q190 110 170 168 Q167 240 169 306 M214 22 Q205 110 175 168 Q172 240 177 306",
            Thin(0x3A0814, 130),
            1.5f);
        brush.Shape("M150 160 Q168 174 186 160 L188 170 Q168 184 149 170 Z M184 168 L190 196 L180 196 Z", 0xE0B060);
    }

    static void Piano(Brush brush)
    {
        const string LidEdge = "M4 254 C-2 226 14 208 40 204 C70 200 84 186 100 168 C112 155 126 149 146 148 L166 147";
        brush.Shadow(92, 386, 100, 13);
        // Closes the curved edge into the whole lid, while the gilt line below follows the curve
        // alone.
        brush.Shape(LidEdge + " Q169 204 160 256 Z", Slanted(0x54484E, 0x2A2227, 0x120D10));
        brush.Line(LidEdge, Thin(0xF0CE86, 210), 1.7f);
        brush.Shape("M30 240 Q84 216 128 168 L140 168 Q100 224 40 250 Z", Thin(0xFFFFFF, 16));
        brush.Box(0, 256, 162, 12, Down(0xE3B669, 0x8A6428));
        // Fine lines every 7 units from 6 to 153, 22 in all, over the gold strip.
        for (var x = 6; x < 160; x += 7) brush.Box(x, 257, 0.8f, 10, Thin(0x4A3012, 170));
        brush.Line(118, 262, 134, 178, Lacquer, 3.2f);
        // Starts at 266 and so covers the lowest 2 units of the gold strip, which leaves no gap
        // between them.
        brush.Shape("M0 266 L164 266 Q184 266 184 282 L184 300 Q184 306 178 306 L0 306 Z", Down(0x40363C, 0x1C1619, Lacquer));
        brush.Line("M0 268.5 L164 268.5 Q180 269 181 281", Thin(0xFFFFFF, 85), 1.3f);
        brush.Box(142, 291, 42, 7, 0xF4EEDF);
        // Leaving out 2 and 6 groups the black keys in two, three and two, as on a real keyboard.
        // The last ends at 180.8, within the white strip that ends at 184.
        foreach (var key in new[] { 0, 1, 3, 4, 5, 7, 8 }) brush.Box(145 + (key * 4.2f), 291, 2.2f, 4.2f, Lacquer);
        foreach (var x in new[] { 16, 108, 166 })
        {
            // The legs end at 380, and the brass castors below are centred at 383.
            brush.At(x, 306, () => brush.Shape("M-6.5 0 L6.5 0 L3 74 L-3 74 Z", Across(0x4A4046, Lacquer)));
            brush.Oval(x, 383, 4.2f, 3, 0xC79A45);
        }

        brush.Line("M78 306 L74 366 M88 306 L92 366 M69 366 L97 366", 0x1C1619, 3.4f);
        brush.Line("M76 370 L74 376 M83 370 L83 376 M90 370 L92 376", 0xC79A45, 2);
    }

    static void Candelabra(Brush brush)
    {
        brush.Shadow(0, 200, 34, 7);
        brush.Box(-2.5f, -8, 5, 200, Furnishings.PolishedBrass);
        brush.Shape("M-24 200 C-18 190 -6 190 0 180 C6 190 18 190 24 200 Z", 0xC79A45);
        brush.Line("M-32 2 C-32 30 -12 28 0 28 C12 28 32 30 32 2", Furnishings.Brass, 3.6f);
        brush.Line("M-22 20 C-16 14 -12 22 -16 26 M22 20 C16 14 12 22 16 26", 0xF0CE86, 1.8f);
        // The outer two stand at the ends of the curved arms, and the middle one 10 higher on top
        // of the column. Cup, candle, glow and flame are measured from this point, so moving it
        // moves them together.
        foreach (var (x, y) in new[] { (-32, 0), (0, -10), (32, 0) })
        {
            brush.Box(x - 5.5f, y, 11, 3.4f, 0xE9C67C);
            brush.Box(x - 2.8f, y - 26, 5.6f, 26, Down(0xFFF6DF, 0xD8CBB0));
            brush.Glow(x, y - 34, 30, 0xFFB858, 190);
            brush.At(x, y - 28, () => brush.Shape("M0 -14 C4.4 -6 3 0 0 0 C-3 0 -4.4 -6 0 -14 Z", 0xFFEFC0));
        }
    }
}

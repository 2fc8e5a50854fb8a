/*
 * Paints the observatory from back to front. Dome fills the wall, Night paints the sky inside the
 * slit, and the panelled band covers the lower ends of both. Compass is drawn as a full circle and
 * squeezed flat onto the floor before Telescope, Armillary, the lamp and the card table are set
 * over it. Night takes its stars from one Chance, so their places depend on the order of the
 * draws.
 */
using Engine;
using static Blackjack.Look.Hue;

namespace Blackjack.Look;

/// <summary>A ribbed dome open to the stars, a brass telescope, an armillary sphere and a compass in the floor.</summary>
static class ObservatoryArt
{
    /// <summary>
    /// Runs from top to bottom of a part lying level, which is across its thickness. The shine
    /// turns with the canvas when the telescope is tilted.
    /// </summary>
    static readonly Hue Tube = Down(0x9A6E2E, 0xFFEBB8, 0xC4933F, 0x8A6428, 0x4E3412);
    /// <summary>
    /// Order matters: Night joins each star to the next one in this list.
    /// </summary>
    static readonly (float X, float Y)[] Constellation = [(196, 132), (214, 108), (238, 116), (252, 92), (276, 72), (270, 44), (300, 34)];

    public static void Paint(Brush brush, Hue cloth)
    {
        // Serves as the clip for the sky and as the outline drawn over its edge. Its foot at 262
        // lies behind the band that starts at 258.
        const string Slit = "M150 262 C146 150 174 40 222 -20 L352 -20 C316 50 296 150 296 262 Z";
        Dome(brush);
        brush.Inside(Slit, () => Night(brush));
        brush.Line(Slit, 0x0A1122, 8);
        brush.Line(Slit, Furnishings.Brass, 2);
        brush.Box(0, 258, Brush.Width, 48, Down(0x2B1C14, 0x3E281B, 0x1C110B));
        brush.Box(0, 256, Brush.Width, 3.4f, Furnishings.Brass);
        // Panels 42 wide at steps of 53, which leaves 11 between them.
        for (var x = 8; x < Brush.Width; x += 53) brush.Frame(x, 267, 42, 29, Thin(0xC79A45, 80), 1, corner: 3);
        brush.Box(0, 305, Brush.Width, 145, Down(0x3A3A4E, 0x14141F));
        brush.Squeezed(240, 410, 1, 0.2f, () => Compass(brush));
        Telescope(brush);
        Armillary(brush);
        brush.Lamp(128);
        brush.CardTable(cloth);
        brush.DarkCorners(0.59f);
    }

    static void Dome(Brush brush)
    {
        brush.Box(0, 0, Brush.Width, 310, Down(0x16233F, 0x20355A, 0x121C33));
        for (var i = -6; i <= 6; i++)
        {
            // Ribs spring from one point above the picture and spread by 58 each at the foot. The
            // outer ones have negative numbers, such as 240 - 348 = -108, and some cultures write
            // the minus with a sign that path text does not know.
            var rib = FormattableString.Invariant($"M240 -60 C{240 + (i * 26)} 10 {240 + (i * 56)} 90 {240 + (i * 58)} 262");
            brush.Line(rib, Thin(0x0C1428, 170), 4);
            brush.At(1.4f, 0, () => brush.Line(rib, Thin(0x6F8FBE, 60), 1));
        }

        brush.Line("M-20 203 Q240 170 500 203 M-20 136 Q240 88 500 136 M-20 72 Q240 16 500 72", Thin(0xC79A45, 70), 1.2f);
    }

    static void Night(Brush brush)
    {
        var chance = new Chance(21);
        brush.Box(0, -10, Brush.Width, 272, Down(0x070D22, 0x13264E, 0x35588A, 0x7E9DB8));
        brush.Shape("M170 270 C190 190 220 100 330 -30 L370 -10 C270 100 236 200 232 270 Z", Thin(0xB9C8E8, 95), blur: 15);
        brush.Shape("M186 270 C206 190 236 110 336 -10 L350 0 C256 110 222 200 214 270 Z", Thin(0xF3E4D6, 70), blur: 7);
        for (var star = 0; star < 190; star++)
        {
            // The cube keeps most stars small: sizes go from 0.35 to 1.85, yet a draw of 0.5 gives
            // only 0.54.
            var size = 0.35f + (MathF.Pow(chance.Between(0, 1), 3) * 1.5f);
            brush.Dot(chance.Between(140, 360), chance.Between(0, 250), size, Thin(star % 5 == 0 ? 0xFFE2B0 : 0xF4F7FF, chance.Int(120, 255)));
        }

        // The list paired with itself one place on gives six lines for seven stars. They come
        // before the stars, which cover their ends.
        foreach (var (from, to) in Constellation.Zip(Constellation.Skip(1))) brush.Line(from.X, from.Y, to.X, to.Y, Thin(0xF2D591, 120), 0.9f);
        foreach (var (x, y) in Constellation)
        {
            brush.Glow(x, y, 9, 0xFFF3D0, 220);
            brush.Dot(x, y, 1.7f, 0xFFFBEE);
        }
    }

    static void Compass(Brush brush)
    {
        var inlay = Thin(0xC79A45, 170);
        brush.Oval(0, 0, 208, 208, inlay, line: 2);
        brush.Oval(0, 0, 196, 196, inlay, line: 2);
        // Marks every 15 degrees fill the space between the two rings, from 196 to 208.
        for (var degrees = 0; degrees < 360; degrees += 15) brush.At(0, 0, () => brush.Line(0, -196, 0, -208, inlay, 3), degrees: degrees);
        var point = Across(Thin(0x7A5620, 120), Thin(Furnishings.Brass, 120));
        // Even turns give the four long points at right angles, and odd ones the points between
        // them, which reach 150 instead of 188.
        for (var i = 0; i < 8; i++) brush.At(0, 0, () => brush.Shape("M0 -188 L16 -60 L0 -40 L-16 -60 Z", point), i % 2 == 0 ? 1 : 0.8f, i * 45);
    }

    static void Telescope(Brush brush)
    {
        brush.Shadow(392, 392, 54, 9);
        brush.Shape("M372 388 L380 262 L404 262 L414 388 Z", Across(0x1A2238, 0x46587E, 0x18203A));
        brush.Box(364, 384, 58, 7, 0x0E1424);
        brush.Box(378, 258, 28, 6, Furnishings.Brass);
        brush.Box(386, 232, 12, 27, Furnishings.PolishedBrass);
        // The telescope is built lying along the x axis and then turned by -58 degrees, which
        // lifts its wide right end. The eyepiece comes down to about (342, 301).
        brush.At(388, 228, () =>
        {
            brush.Box(-96, -8, 7, 16, 0x14161F);
            brush.Box(-42, -13, 92, 26, Down(0x2E2430, 0x8C8298, 0x332A3A, 0x1F1923, 0x0F0B12));
            // Neighbouring parts overlap by a few units so that no gap shows, and the two narrow
            // collars come last to lie over the tubes.
            foreach (var (x, length, thick) in new[] { (-90, 18, 12), (-74, 34, 18), (48, 78, 30), (122, 13, 36), (-45, 6, 31), (-9, 6, 31) })
            {
                // Half the thickness above the axis centres the part on it. Dividing by 2f keeps
                // the half of an odd thickness: 31 starts at -15.5.
                brush.Box(x, -thick / 2f, length, thick, Tube);
            }

            brush.Line("M-18 -18 L-18 -14 M14 -18 L14 -14", 0x8A6428, 4);
            brush.Box(-30, -24, 54, 7, Tube);
        }, scale: 0.9f, degrees: -58);
        // The pivot is painted over the tube and hides where it meets the stand.
        brush.Dot(392, 232, 12, Across(0xF0CE86, 0x8A6428));
        brush.Dot(392, 232, 5, 0x3A2610);
    }

    static void Armillary(Brush brush)
    {
        brush.Shadow(80, 394, 42, 8);
        brush.Shape("M62 390 L67 300 L93 300 L98 390 Z", Across(0x2A160D, 0x8A5835, 0x2A160D));
        brush.Box(56, 386, 48, 7, 0x2A160D);
        brush.Box(60, 294, 40, 7, 0xB98250);
        brush.Line(80, 294, 80, 278, Furnishings.Brass, 4);
        foreach (var (degrees, open, line) in new[] { (0, 1, 3.4f), (24, 0.34f, 2.6f), (-50, 0.4f, 2.2f), (90, 0.22f, 2.6f) })
        {
            // A ring seen at an angle is an oval of the same height but a smaller width: 0.34
            // gives 12.9 against 38. The full ring reaches down to 278, where the brass stem ends.
            brush.At(80, 240, () => brush.Oval(0, 0, 38 * open, 38, Slanted(0xFFE6AE, 0xE0B060, 0xB5842F), line), degrees: degrees);
        }

        brush.Line(56, 206, 104, 274, 0xE0B060, 2);
        // The globe comes last and covers the middle of the axis and the rings, which share its
        // centre.
        brush.Dot(80, 240, 9, Slanted(0x9FC0E8, 0x2A4E86, 0x14264A));
    }
}

/*
 * Builds one repeatable strip of border for a room. Picture scales the canvas to units, draws the
 * two edge lines and then calls the pattern it was given, which fills the space between them.
 * Whatever crosses 0 or 24 has to go on at the other side, or the seam shows.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>
/// The ornaments that are printed along the rail, one pattern for each room. A pattern is drawn 24 wide and 12 high, and
/// continues at its sides.
/// </summary>
static class ClothBorder
{
    const int Width = 24;
    const int Height = 12;
    const int PixelsPerUnit = 10;

    static readonly SKColor Ink = SKColors.White.WithAlpha(230);

    public static Texture Picture(TableRoom room, Action<SKCanvas> pattern) =>
        new(room.Name + "Border", Width * PixelsPerUnit, Height * PixelsPerUnit, canvas =>
        {
            canvas.Scale(PixelsPerUnit);
            canvas.Line("M-2 1.2 L26 1.2 M-2 10.8 L26 10.8", Ink, 0.4f);
            pattern(canvas);
        }, TextureUse.Tile, grey: true);

    public static void Meander(SKCanvas canvas)
    {
        canvas.Line("M-1 8.8 L25 8.8", Ink, 0.7f);
        foreach (var x in new[] { 0, 12 }) canvas.At(x, 0, () => canvas.Line("M1 8.8 L1 3.2 L10 3.2 L10 7.4 L5.4 7.4 L5.4 5.4", Ink, 0.7f));
    }

    public static void Waves(SKCanvas canvas)
    {
        // The motif is 12 wide, so the copies at -12 and 24 supply the strokes that reach in over
        // the sides.
        foreach (var x in new[] { -12, 0, 12, 24 })
        {
            canvas.At(x, 0, () => canvas.Line(
                "M0 8.6 C4.6 8.6 4 3.2 8 3.2 C10.6 3.2 11 6.6 8.8 6.6 C7.6 6.6 7.4 5.4 8.2 5 M8.8 8.6 L12 8.6", Ink, 0.7f));
        }
    }

    public static void Scrolls(SKCanvas canvas)
    {
        canvas.Line("M-0.5 6 C3 1.6 8 2 9.4 5 C10.2 7.4 7 8.4 6.6 6.2", Ink, 0.7f);
        // The first scroll turned half round about the middle (12, 6), so its start at -0.5
        // becomes 24.5. The last curve joins the two.
        canvas.Line("M24.5 6 C21 10.4 16 10 14.6 7 C13.8 4.6 17 3.6 17.4 5.8 M9.4 5 C10.4 7.6 13 9 14.6 7", Ink, 0.7f);
        canvas.Dot(12, 3.6f, 0.6f, Ink);
        canvas.Dot(12, 9.2f, 0.6f, Ink);
    }

    public static void Stars(SKCanvas canvas)
    {
        canvas.Fill("M12 2.4 L12.8 5.2 L15.6 6 L12.8 6.8 L12 9.6 L11.2 6.8 L8.4 6 L11.2 5.2 Z", Ink);
        // The sides cut each ring in half, and the halves meet where tiles join.
        foreach (var x in new[] { 0, 24 }) canvas.Ring(x, 6, 1.3f, Ink, 0.5f);
        foreach (var x in new[] { 4.4f, 19.6f }) canvas.Dot(x, 6, 0.5f, Ink);
    }
}

/*
 * Paints a card back in layers, each covering part of the one before: paper, a rounded field with
 * a radial gradient, rows of fans clipped to that field, three frame lines and the medallion.
 * Paint sets the order and hands the dark colour on to the fans, the wide frame line and the
 * medallion's ground. Positions are in card millimetres, except in the medallion, which is drawn
 * around its own middle.
 */
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints the back of a card: a fan pattern around a medallion with the four suits, in millimetres.</summary>
static class CardBack
{
    const float Width = CardFace.Width;
    const float Height = CardFace.Height;

    static readonly SKColor Paper = VectorArt.Hex(0xF6F0E1);

    public static void Paint(SKCanvas canvas, SKColor light, SKColor dark)
    {
        using var paper = VectorArt.Filled(Paper);
        canvas.DrawRect(0, 0, Width, Height, paper);

        using var field = Frame(2.6f, 2.2f);
        using var glow = SKShader.CreateRadialGradient(new(Width / 2, Height / 2), 52, [light, dark], SKShaderTileMode.Clamp);
        using var ground = new SKPaint { IsAntialias = true, Shader = glow };
        canvas.DrawRoundRect(field, ground);

        // The outer fans reach beyond the field, even beyond the card, so they are clipped;
        // Restore lifts the clip before the frame is drawn.
        canvas.Save();
        canvas.ClipRoundRect(field, SKClipOperation.Intersect, true);
        PaintFans(canvas, dark);
        canvas.Restore();

        // A width of 2.3 around an inset of 3.7 covers 2.55 to 4.85, which hides the cut edge of
        // the fans at 2.6. The two thin gold lines must follow, as one lies on this band and the
        // other along its inner edge.
        PaintFrame(canvas, 3.7f, 1.6f, dark, 2.3f);
        PaintFrame(canvas, 3.5f, 1.7f, CourtArt.BrightGold, 0.3f);
        PaintFrame(canvas, 5, 1, CourtArt.BrightGold, 0.3f);
        canvas.At(Width / 2, Height / 2, () => PaintMedallion(canvas, dark));
    }

    /// <summary>
    /// A larger inset gives a smaller rectangle: 2.6 leaves 2.6 to 60.4 across and 2.6 to 85.4
    /// down. The caller disposes it.
    /// </summary>
    static SKRoundRect Frame(float inset, float radius) => new(new SKRect(inset, inset, Width - inset, Height - inset), radius);

    static void PaintFrame(SKCanvas canvas, float inset, float radius, SKColor colour, float width)
    {
        using var frame = Frame(inset, radius);
        using var line = VectorArt.Lined(colour, width);
        canvas.DrawRoundRect(frame, line);
    }

    // From the bottom up, so that every fan covers the upper half of those below it.
    static void PaintFans(SKCanvas canvas, SKColor dark)
    {
        for (var row = 22; row >= -1; row--)
        {
            for (var column = -5; column <= 4; column++)
            {
                // Odd rows shift by half a step, row -1 too, since its remainder is -1 and not 0.
                // The step of 8.2 is twice the radius of 4.1, so neighbours in a row just touch.
                var x = (Width / 2) + ((column + (row % 2 == 0 ? 0 : 0.5f)) * 8.2f);
                // Row 10 lies on the card's middle; rows 22 and -1 give 99.2 and -6.6, past both
                // ends of the card.
                var y = (Height / 2) + ((row - 10) * 4.6f);
                canvas.Bead(x, y, 4.1f, dark, CourtArt.Gold.WithAlpha(190), 0.26f);
                canvas.Ring(x, y, 3, CourtArt.Gold.WithAlpha(105), 0.18f);
                canvas.Ring(x, y, 2.1f, CourtArt.Gold.WithAlpha(105), 0.18f);
                canvas.Dot(x, y - 0.1f, 0.45f, CourtArt.Gold.WithAlpha(200));
            }
        }
    }

    static void PaintMedallion(SKCanvas canvas, SKColor dark)
    {
        using var ground = VectorArt.Filled(dark);
        using var line = VectorArt.Lined(CourtArt.BrightGold, 0.34f);
        canvas.DrawOval(0, 0, 13.2f, 17.2f, ground);
        canvas.DrawOval(0, 0, 13.2f, 17.2f, line);
        canvas.DrawOval(0, 0, 12.1f, 16.1f, line);

        (Suit Suit, float X, float Y)[] marks =
            [(Suit.Spades, 0, -8.2f), (Suit.Hearts, 6.2f, 0), (Suit.Clubs, 0, 8.2f), (Suit.Diamonds, -6.2f, 0)];
        foreach (var (suit, x, y) in marks) SuitArt.Draw(canvas, suit, x, y, 5.2f, CourtArt.BrightGold);
        canvas.Line("M-3 0 L3 0 M0 -4 L0 4", CourtArt.BrightGold, 0.28f);
        canvas.Dot(0, 0, 0.9f, CourtArt.BrightGold);
    }
}

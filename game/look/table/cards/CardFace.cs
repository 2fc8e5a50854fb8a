using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>
/// Paints the front of a card, in millimetres. The corner index keeps within 11.7 of the edge, since a split hand shows
/// only a little more than that of the cards below.
/// </summary>
static class CardFace
{
    public const float Width = 63;
    public const float Height = 88;

    const float IndexX = 6.7f;

    // For 2 to 10: column and row, each from -1 to 1 around the middle.
    static readonly (float X, float Y)[][] Pips =
    [
        [(0, -1), (0, 1)],
        [(0, -1), (0, 0), (0, 1)],
        [(-1, -1), (1, -1), (-1, 1), (1, 1)],
        [(-1, -1), (1, -1), (0, 0), (-1, 1), (1, 1)],
        [(-1, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (1, 1)],
        [(-1, -1), (1, -1), (0, -0.5f), (-1, 0), (1, 0), (-1, 1), (1, 1)],
        [(-1, -1), (1, -1), (0, -0.5f), (-1, 0), (1, 0), (0, 0.5f), (-1, 1), (1, 1)],
        [(-1, -1), (1, -1), (-1, -0.333f), (1, -0.333f), (0, 0), (-1, 0.333f), (1, 0.333f), (-1, 1), (1, 1)],
        [(-1, -1), (1, -1), (0, -0.667f), (-1, -0.333f), (1, -0.333f), (-1, 0.333f), (1, 0.333f), (0, 0.667f), (-1, 1), (1, 1)],
    ];

    public static void Paint(SKCanvas canvas, Suit suit, Rank rank, FontFace letters)
    {
        PaintPaper(canvas);
        if (rank == Rank.Ace) PaintAce(canvas, suit);
        else if (rank < Rank.Jack) PaintPips(canvas, suit, Pips[rank - Rank.Two]);
        else CourtArt.Paint(canvas, suit, rank);
        PaintTwice(canvas, () => PaintIndex(canvas, suit, rank.GetOneLetterShortName(), letters));
    }

    /// <summary>Draws something as it is and turned around the middle of the card.</summary>
    public static void PaintTwice(SKCanvas canvas, Action draw)
    {
        draw();
        canvas.Save();
        canvas.RotateDegrees(180, Width / 2, Height / 2);
        draw();
        canvas.Restore();
    }

    static void PaintPaper(SKCanvas canvas)
    {
        using var paper = SKShader.CreateLinearGradient(
            new(0, 0), new(Width * 0.3f, Height), [VectorArt.Hex(0xFBF7EC), VectorArt.Hex(0xF5EEDD)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = paper };
        canvas.DrawRect(0, 0, Width, Height, paint);
    }

    static void PaintIndex(SKCanvas canvas, Suit suit, string rank, FontFace letters)
    {
        // Tails and hooks of these two reach lower.
        var capitals = rank is "Q" or "J" ? 10.9f : 11.6f;
        var size = capitals / letters.CapitalHeight;
        var widest = rank.Length > 1 ? 9.9f : 9.3f;
        using var outline = letters.Shape(rank, size, rank.Length > 1 ? size * -0.045f : 0).Outline();
        var bounds = outline.TightBounds;
        canvas.At(IndexX, 3.9f + capitals, () =>
        {
            canvas.Scale(Math.Min(1, widest / bounds.Width), 1);
            canvas.Translate(-bounds.MidX, 0);
            using var fill = VectorArt.Filled(SuitArt.Colour(suit));
            canvas.DrawPath(outline, fill);

            // Thin strokes get a little weight, so that they survive on a small card.
            using var line = VectorArt.Lined(SuitArt.Colour(suit), 0.28f);
            canvas.DrawPath(outline, line);
        });
        SuitArt.Draw(canvas, suit, IndexX, 23.6f, 8.4f, SuitArt.Colour(suit));
    }

    static void PaintPips(SKCanvas canvas, Suit suit, (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
            SuitArt.Draw(canvas, suit, (Width / 2) + (x * 10.4f), (Height / 2) + (y * 28.2f), 11.8f, SuitArt.Colour(suit), y > 0 ? 180 : 0);
    }

    static void PaintAce(SKCanvas canvas, Suit suit) => canvas.At(Width / 2, Height / 2, () =>
    {
        canvas.Ring(0, 0, 17.2f, CourtArt.Gold, 0.22f);
        canvas.Ring(0, 0, 16.3f, CourtArt.Gold, 0.22f);
        using var ray = VectorArt.Lined(CourtArt.Gold, 0.24f);
        for (var i = 0; i < 48; i++)
        {
            var end = i % 4 == 0 ? 20.6f : i % 2 == 0 ? 19.5f : 18.9f;
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / 24);
            canvas.DrawLine(18.1f * cosine, 18.1f * sine, end * cosine, end * sine, ray);
        }

        SuitArt.Draw(canvas, suit, 0, 0, 23.5f, SuitArt.Colour(suit));
        SuitArt.DrawLine(canvas, suit, 0, 0, 17.6f, CourtArt.BrightGold.WithAlpha(150), 0.22f);
    });
}

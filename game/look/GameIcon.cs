using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The icon for the title bar and the task bar: a golden spade on a chip of green cloth.</summary>
public static class GameIcon
{
    const int Size = 128;
    const int Inserts = 8;

    public static Texture Make() => new("Icon", Size, Size, canvas => canvas.At(Size / 2f, Size / 2f, () => Paint(canvas)));

    static void Paint(SKCanvas canvas)
    {
        var gold = VectorArt.Hex(0xE9C878);
        canvas.Dot(0, 0, 62, VectorArt.Hex(0x12583A));
        using var insert = VectorArt.Filled(VectorArt.Hex(0xF6F0E0));
        for (var i = 0; i < Inserts; i++) canvas.At(0, 0, () => canvas.DrawRect(49, -8, 12, 16, insert), degrees: i * 360f / Inserts);
        canvas.Ring(0, 0, 45, gold, 3);
        SuitArt.Draw(canvas, Suit.Spades, 0, 0, 56, gold);
    }
}

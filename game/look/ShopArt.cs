using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>What only the shop shows: heaps of chips that grow with the price, and struck-out numbers.</summary>
sealed class ShopArt(Style style)
{
    static readonly string[] Labels = ["5", "10", "25", "50", "100", "250", "500", "1K", "2.5K", "5K"];

    readonly Lettering letters = new(style);

    /// <summary>From the smallest to the largest, each with the height at which its chips are about as large as the others'.</summary>
    public (ControlLook Look, float Height)[] Packs =>
    [
        (Pile(Stack(0, 0, 2, 3), Stack(40, 10, 1, 1)), 92),
        (Pile(Stack(-21, 0, 4, 5), Stack(21, 4, 2, 3)), 100),
        (Pile(Stack(-21, -12, 5, 8), Stack(21, -12, 4, 6), Stack(0, 25, 2, 3)), 150),
        (Pile(Stack(0, -16, 6, 11), Stack(-42, -10, 4, 7), Stack(42, -10, 5, 8), Stack(-21, 27, 1, 3), Stack(21, 27, 2, 4)), 150),
        (Pile(Stack(0, -18, 7, 16), Stack(-42, -12, 6, 12), Stack(42, -12, 5, 13), Stack(-21, 26, 4, 7), Stack(21, 26, 8, 9)), 150),
        (Pile(
            Stack(-21, -21, 9, 19), Stack(21, -21, 7, 19), Stack(-63, -16, 6, 14), Stack(63, -16, 5, 15),
            Stack(-42, 22, 8, 9), Stack(0, 22, 7, 12), Stack(42, 22, 4, 10)), 150),
    ];

    /// <summary>Text with a line through it; On when it stands on gold.</summary>
    public ControlLook Struck => new(PaintStruck, StruckWidth);

    static ChipPile.Stack Stack(float x, float z, int look, int count) => new(x, z, look, Labels[look], count);

    static float LetterSize(float height) => height * 0.82f;

    ControlLook Pile(params ChipPile.Stack[] stacks) => new ChipPile(style.Fonts, stacks).Look;

    float StruckWidth(float height, in ControlFace face) =>
        letters.Width(face.Text ?? "", letters.StrongNumbers, LetterSize(height), verbatim: true) + (height * 0.3f);

    void PaintStruck(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var half = Math.Min(area.Width, StruckWidth(area.Height, face)) / 2;
        var slope = area.Height * 0.1f;
        using var line = VectorArt.Lined(face.On ? Palette.Wine : Palette.Warning, area.Height * 0.07f);
        canvas.DrawLine(area.MidX - half, area.MidY + slope, area.MidX + half, area.MidY - slope, line);
        var ink = face.On ? Palette.OnGold : Palette.Quiet;
        letters.Write(canvas, face.Text, area, letters.StrongNumbers, LetterSize(area.Height), ink, TextAlign.Middle, verbatim: true);
    }
}

using System.Numerics;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The lines, frames and ornaments that are printed on the pages. Millimetres around their own middle.</summary>
static class PagePrints
{
    const float Hairline = 0.28f;
    const float Strong = 0.5f;

    public static PageMark Rule(float width) => new(new(width, 3), canvas =>
    {
        const float scale = 0.24f;
        canvas.Scale(scale);
        canvas.Rule(0, 0, width / 2 / scale, PageColors.Heads);
    });

    public static PageMark Suits() => new(new(50, 9), static canvas =>
    {
        Suit[] suits = [Suit.Spades, Suit.Hearts, Suit.Clubs, Suit.Diamonds];
        for (var i = 0; i < suits.Length; i++)
        {
            SuitArt.Draw(canvas, suits[i], (i - 1.5f) * 13, 0, 7.4f, SuitArt.IsRed(suits[i]) ? PageColors.RedPencil : PageColors.Print);
        }
    });

    /// <summary>Equal cells in a frame with round corners.</summary>
    public static PageMark Grid(Vector2 size, int columns, int rows) => new(size, canvas =>
    {
        Lines(canvas, size, Enumerable.Range(1, columns - 1).Select(column => column * size.X / columns), rows);
        using var frame = VectorArt.Lined(PageColors.Frame, Strong);
        canvas.DrawRoundRect(Around(size), 2.4f, 2.4f, frame);
    });

    /// <summary>Rows between two strong lines, cut into columns at these distances from the left.</summary>
    public static PageMark Table(Vector2 size, float[] cuts, int rows) => new(size, canvas =>
    {
        Lines(canvas, size, cuts, rows);
        var area = Around(size);
        canvas.Hairline(area.Left, area.Right, area.Top, Strong, PageColors.Frame);
        canvas.Hairline(area.Left, area.Right, area.Bottom, Strong, PageColors.Frame);
    });

    public static PageMark Ruled(Vector2 size, int rows) => new(size, canvas => Lines(canvas, size, [], rows, strength: 0.55f));

    /// <summary>Lies behind the chosen day, and behind the round that is being played.</summary>
    public static PageMark Wash(Vector2 size) => new(size, canvas =>
    {
        canvas.Body(Around(size), 3.4f, PageColors.Wash, PageColors.Wash);
        canvas.Edge(Around(size), 3.4f, 0.75f, PageColors.Green, PageColors.Green);
    });

    /// <summary>A loose piece of paper.</summary>
    public static PageMark Slip(Vector2 size) => new(size, canvas =>
    {
        Raised(canvas, Around(size), 1.2f, 1.1f);
        canvas.Body(Around(size), 1.2f, VectorArt.Hex(0xFFFDF5), VectorArt.Hex(0xF6EEDB));
    });

    /// <summary>The two shadows, one soft and one sharp, of something that stands this high above the paper.</summary>
    public static void Raised(SKCanvas canvas, SKRect area, float corner, float height)
    {
        foreach (var down in (ReadOnlySpan<float>)[height, height * 0.3f])
        {
            var below = area;
            below.Offset(0.25f, down);
            canvas.Glow(below, corner, down * 1.15f, PageColors.Shadow.Faded(0.28f + (0.2f * down)));
        }
    }

    static SKRect Around(Vector2 size) => new(-size.X / 2, -size.Y / 2, size.X / 2, size.Y / 2);

    static void Lines(SKCanvas canvas, Vector2 size, IEnumerable<float> cuts, int rows, float strength = 1)
    {
        var area = Around(size);
        using var line = VectorArt.Lined(PageColors.Lines.Faded(strength), Hairline);
        foreach (var cut in cuts) canvas.DrawLine(area.Left + cut, area.Top, area.Left + cut, area.Bottom, line);
        for (var row = 1; row < rows; row++)
        {
            var y = area.Top + (row * size.Y / rows);
            canvas.DrawLine(area.Left, y, area.Right, y, line);
        }
    }
}

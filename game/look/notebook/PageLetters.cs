/*
 * Makes the notebook's labels and plates by pairing a font, size and colour with a room. Set
 * supplies the shared format: centred, label flow, and shrinking to no less than half the size.
 * The methods then override what differs, and Hand and Stamp also choose how PageLabel paints the
 * words.
 */
using Engine;

namespace Blackjack.Look;

/// <summary>The kinds of writing in the notebook. Sizes and rooms are millimetres.</summary>
sealed class PageLetters(Style style)
{
    readonly FontFamily titles = new(style.Heading.Letters.Words);
    readonly FontFamily words = new(style.Body.Letters.Words);
    readonly FontFamily hand = new(style.Fonts.Face("Caveat_700Bold"));
    readonly FontFamily capitals = new(style.Fonts.Face("Cinzel_700Bold"));

    /// <summary>
    /// The room grows with the lines at the same leading: two lines of size 10 get a height of
    /// 20.6.
    /// </summary>
    public PageLabel Title(float size, float width, int lines = 1) =>
        new(Set(titles, size, PageColors.Print) with { Leading = 1.03f }, new(width, size * 1.03f * lines));

    public PageLabel Paragraph(float size, float width, float height, TextAlign align = TextAlign.Middle, float leading = 1.34f) =>
        new(Set(words, size, PageColors.Print) with { Flow = TextFlow.Paragraph, Align = align, Leading = leading }, new(width, height));

    public PageLabel Number(float size, float width, TextAlign align = TextAlign.Middle) => Sans(size, width, PageColors.Print, align);

    public PageLabel Head(float size, float width) => Sans(size, width, PageColors.Heads, TextAlign.Middle);

    /// <summary>
    /// Line flow makes PageLabel squeeze words that are too long, so the format sets no lower limit
    /// on their size.
    /// </summary>
    public PageLabel Hand(float size, float width, float height, TextAlign align = TextAlign.Middle) => new(
        Set(hand, size, PageColors.BluePencil) with { Flow = TextFlow.Line, SmallestSize = 0, Align = align },
        new(width, height),
        PageLabel.Means.Pencil);

    /// <summary>
    /// The stamp's frame is 1.74 sizes high, so it needs nearly all of this height.
    /// </summary>
    public PageLabel Stamp(float size, float width, bool good) => new(
        Set(capitals, size, good ? PageColors.Green : PageColors.RedPencil) with { Tracking = 0.1f },
        new(width, size * 1.8f),
        PageLabel.Means.Stamp);

    public PagePlate Plate(float width, float height, float size, bool gold = false) =>
        new(Set(words, size, Color.Hex(gold ? 0x20160Au : 0x16402Bu)), new(width, height), gold);

    PageLabel Sans(float size, float width, Color colour, TextAlign align) =>
        new(Set(style.Level.Letters, size, colour) with { Align = align }, new(width, size * 1.2f));

    static TextFormat Set(FontFamily letters, float size, Color colour) => new(new(letters, size, colour))
    {
        Align = TextAlign.Middle,
        Place = TextPlace.Middle,
        Flow = TextFlow.Label,
        SmallestSize = size / 2,
        Leading = 1.15f,
    };
}

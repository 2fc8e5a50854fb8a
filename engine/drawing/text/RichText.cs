namespace Engine;

/// <summary>
/// A text with tags, shaped once and then laid into boxes of any size. Known tags: color (also as bare #RRGGBB), alpha, b,
/// i, size, mspace, link and br. A tag that is not closed holds to the end.
/// </summary>
public sealed class RichText
{
    const float SmallestLabel = 0.8f;

    readonly List<TextWord> words;
    readonly TextFormat format;

    // Two layouts are cached, since every frame a control asks for both its natural size and its size in its box.
    TextLayout? last;
    TextLayout? beforeLast;

    public RichText(FontLibrary fonts, string text, in TextFormat format)
    {
        this.format = format;
        words = TextShaper.Shape(fonts, text, format);
    }

    /// <summary>Lays the text into a box. The last two answers are kept, so asking again costs nothing.</summary>
    public TextLayout Layout(float width = float.PositiveInfinity, float height = float.PositiveInfinity)
    {
        var recent = last;
        if (recent is not null && recent.Fits(width, height)) return recent;
        var older = beforeLast;
        if (older is null || !older.Fits(width, height)) older = Make(width, height);
        beforeLast = recent;
        last = older;
        return older;
    }

    TextLayout Make(float width, float height)
    {
        var (lines, scale) = format.Flow switch
        {
            TextFlow.Paragraph => Paragraph(width, height),
            TextFlow.Prose => (TextLine.Break(words, width, prose: true), 1),
            TextFlow.Label => Label(width, height),
            _ => Line(width, height),
        };
        return new(lines, scale, width, height, format);
    }

    float Smallest => format.SmallestSize > 0 ? Math.Min(1, format.SmallestSize / format.FullSize) : 1;

    (List<TextLine> Lines, float Scale) Line(float width, float height)
    {
        var lines = TextLine.Break(words, float.PositiveInfinity);
        return (lines, Math.Clamp(ScaleToFit(lines, width, height), Smallest, 1));
    }

    (List<TextLine> Lines, float Scale) Paragraph(float width, float height)
    {
        var scale = 1f;
        var lines = TextLine.BreakEvenly(words, width);
        while (scale > Smallest && ScaleToFit(lines, width, height) < scale)
        {
            scale = Math.Max(Smallest, scale * 0.96f);
            lines = TextLine.BreakEvenly(words, width / scale);
        }

        return (lines, scale);
    }

    (List<TextLine> Lines, float Scale) Label(float width, float height)
    {
        var one = TextLine.Break(words, float.PositiveInfinity);
        var scale = Math.Min(1, ScaleToFit(one, width, height));
        if (scale >= SmallestLabel || one.Count > 1) return (one, scale);

        var two = TextLine.BreakInTwo(words);
        var scaleOfTwo = Math.Min(1, ScaleToFit(two, width, height));
        return scaleOfTwo > scale ? (two, scaleOfTwo) : (one, scale);
    }

    float ScaleToFit(List<TextLine> lines, float width, float height)
    {
        var widest = 0f;
        var high = 0f;
        foreach (var line in lines)
        {
            widest = Math.Max(widest, line.Width);
            high += line.Size * format.FullSize * format.Leading;
        }

        // A hair of room, so that a text measured for its own box is not shrunk by rounding.
        const float hair = 1.0001f;
        return Math.Min(widest > 0 ? width * hair / widest : 1, high > 0 ? height * hair / high : 1);
    }
}

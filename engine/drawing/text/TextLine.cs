namespace Engine;

/// <summary>One line of a text, its pieces in the order in which they stand from left to right.</summary>
sealed class TextLine
{
    readonly List<TextPiece> pieces = [];

    TextLine(List<TextWord> words, int start, int end)
    {
        for (var i = start; i < end; i++)
        {
            if (i > start && words[i].Gap is { } gap) pieces.Add(gap);
            pieces.AddRange(words[i].Pieces);
            Size = Math.Max(Size, words[i].Size);
        }

        foreach (var piece in pieces) Width += piece.Width;
        if (Size == 0) Size = 1;
        if (pieces.Exists(piece => piece.Direction == TextDirection.RightToLeft)) TurnRound();
    }

    public IReadOnlyList<TextPiece> Pieces => pieces;

    public float Width { get; }

    /// <summary>The largest font size in the line, relative to the text's own.</summary>
    public float Size { get; }

    /// <summary>
    /// As many words on each line as fit, and only whole phrases if they do. Prose also breaks within them, but the last word of a
    /// paragraph takes another one along, so as not to stand alone.
    /// </summary>
    public static List<TextLine> Break(List<TextWord> words, float width, bool prose = false)
    {
        var lines = new List<TextLine>();
        var start = 0;
        var filled = 0f;
        for (var i = 0; i < words.Count; i++)
        {
            var word = words[i];
            var grown = filled + word.GapWidth + word.Width;
            if (i == start)
            {
                filled = word.Width;
            }
            else if (word.StartsLine || grown > width)
            {
                var end = i;
                if (prose)
                {
                    var pair = words[i - 1].Width + word.GapWidth + word.Width;
                    if (i - start > 2 && pair <= width && !word.StartsLine && EndsParagraph(words, i)) end--;
                }
                else if (words.FindLastIndex(i, i - start, static word => word.BeginsPhrase) is > 0 and var phrase)
                {
                    end = phrase;
                }

                lines.Add(new(words, start, end));
                start = i = end;
                filled = words[end].Width;
            }
            else
            {
                filled = grown;
            }
        }

        if (start < words.Count) lines.Add(new(words, start, words.Count));
        return lines;
    }

    /// <summary>As few lines as fit, then as even as possible, so that no word stands alone.</summary>
    public static List<TextLine> BreakEvenly(List<TextWord> words, float width)
    {
        var best = Break(words, width);
        if (best.Count < 2 || float.IsInfinity(width)) return best;

        var (narrow, wide) = (WidestPhrase(words), width);
        while (wide - narrow > width / 200)
        {
            var tried = (narrow + wide) / 2;
            var lines = Break(words, tried);
            if (lines.Count == best.Count)
            {
                wide = tried;
                best = lines;
            }
            else
            {
                narrow = tried;
            }
        }

        return best;
    }

    /// <summary>Two lines, the wider one as narrow as it can be.</summary>
    public static List<TextLine> BreakInTwo(List<TextWord> words)
    {
        List<TextLine> best = [new(words, 0, words.Count)];
        var phrases = words.FindLastIndex(static word => word.BeginsPhrase) > 0;
        for (var i = 1; i < words.Count; i++)
        {
            if (phrases && !words[i].BeginsPhrase) continue;
            List<TextLine> lines = [new(words, 0, i), new(words, i, words.Count)];
            if (Widest(lines) < Widest(best)) best = lines;
        }

        return best;
    }

    static bool EndsParagraph(List<TextWord> words, int word) => word == words.Count - 1 || words[word + 1].StartsLine;

    static float WidestPhrase(List<TextWord> words)
    {
        var (widest, phrase) = (0f, 0f);
        foreach (var word in words)
        {
            phrase = word.BeginsPhrase ? word.Width : phrase + word.Width;
            widest = Math.Max(widest, phrase);
        }

        return widest;
    }

    static float Widest(List<TextLine> lines) => lines.Max(line => line.Width);

    /// <summary>
    /// Puts a line with right-to-left words into visual order. Numbers, and stretches of left-to-right words, keep their inner order.
    /// </summary>
    void TurnRound()
    {
        var asRead = pieces.ToList();
        var leading = pieces.Find(IsWord)!.Direction;
        var other = leading == TextDirection.LeftToRight ? TextDirection.RightToLeft : TextDirection.LeftToRight;
        for (var start = 0; start < pieces.Count; start++)
        {
            if (pieces[start].Direction != other) continue;
            var end = start;
            for (var i = start; i < pieces.Count && pieces[i].Direction != leading; i++)
            {
                if (pieces[i].Direction == other) end = i;
            }

            pieces.Reverse(start, end - start + 1);
            start = end;
        }

        // The stretches above were turned the wrong way for a line that is read from the right; turning all sets them right.
        if (leading == TextDirection.RightToLeft) pieces.Reverse();

        // Tags may have cut a number into several pieces.
        for (var start = 0; start < pieces.Count; start++)
        {
            var end = start;
            while (end + 1 < pieces.Count && IsNumber(pieces[end]) && IsNumber(pieces[end + 1])
                && asRead.IndexOf(pieces[end + 1]) == asRead.IndexOf(pieces[end]) - 1)
            {
                end++;
            }

            pieces.Reverse(start, end - start + 1);
            start = end;
        }
    }

    static bool IsWord(TextPiece piece) => piece.Direction is TextDirection.LeftToRight or TextDirection.RightToLeft;

    static bool IsNumber(TextPiece piece) => piece.Direction == TextDirection.Either;
}

/*
 * Turns a text into the words that lines are later made of, each with the gap before it and its
 * shaped pieces. Shape takes the tags out first, unless the format is verbatim, and then walks the
 * letters once. For each word, WordEnd finds where it may end, AddPart cuts it wherever tone, face
 * or direction changes, and Piece has the face shape each cut. The starts in tones are indices
 * into letters, so both must come from the same reading.
 */
using System.Text;

namespace Engine;

/// <summary>Cuts a text into words and shapes each of them, every character in a face that has it.</summary>
sealed class TextShaper
{
    // Characters in squares look larger than Latin ones of the same size.
    const float SquareSize = 0.94f;

    readonly FontLibrary fonts;
    readonly TextFormat format;
    readonly string letters;
    readonly List<(int Start, TextTone Tone)> tones;
    readonly List<TextWord> words = [];

    TextShaper(FontLibrary fonts, string text, in TextFormat format)
    {
        this.fonts = fonts;
        this.format = format;
        (letters, tones) = format.Verbatim ? (text, [(0, new TextTone())]) : TextTags.Read(text, format.FullSize);
    }

    public static List<TextWord> Shape(FontLibrary fonts, string text, in TextFormat format)
    {
        var shaper = new TextShaper(fonts, text, format);
        shaper.ReadWords();
        return shaper.words;
    }

    /// <summary>
    /// Each turn moves i past a line break, a gap or at least one character, so the loop ends.
    /// Spaces before a line break or at the end of the text become a word with a gap but no pieces.
    /// An empty text gives no words.
    /// </summary>
    void ReadWords()
    {
        var startsLine = false;
        for (var i = 0; i < letters.Length;)
        {
            // The break after a word only sets startsLine; a second one adds the empty word. So
            // "a\n\nb" gives a, an empty word and b, of which the last two start lines.
            if (letters[i] == '\n')
            {
                // An empty line is a word without letters.
                if (startsLine || words.Count == 0) words.Add(new(null, startsLine));
                startsLine = true;
                i++;
                continue;
            }

            var gapEnd = i;
            while (gapEnd < letters.Length && TextScript.IsSpace(letters[gapEnd])) gapEnd++;
            var end = WordEnd(gapEnd);
            var word = new TextWord(gapEnd > i ? Piece(i, gapEnd, FaceAt(i), 1) with { Direction = TextDirection.Gap } : null, startsLine)
            {
                // The first letter has none before it, so i == 0 has to be tested before letters[i
                // - 1] is read.
                BeginsPhrase = startsLine || gapEnd > i || i == 0 || TextScript.BeginsPhrase(letters[i - 1], letters[i]),
            };
            for (var part = gapEnd; part < end;) part = AddPart(word, part, end);
            words.Add(word);
            startsLine = false;
            i = end;
        }

        // A text that ends with a line break still gets its last, empty line.
        if (startsLine) words.Add(new(null, true));
    }

    /// <summary>
    /// Takes at least one character unless a space, a line break or the end stands at start.
    /// "well-known" ends after its hyphen, while "2-3" stays whole, because a dash allows a break
    /// only before a letter.
    /// </summary>
    int WordEnd(int start)
    {
        var end = start;
        Rune? before = null;
        while (end < letters.Length && letters[end] != '\n' && !TextScript.IsSpace(letters[end]))
        {
            var letter = RuneAt(end);
            if (before is { } last && !TextScript.JoinsPrevious(letter) && TextScript.MayBreakBetween(last, letter)) break;
            before = letter;
            end += letter.Utf16SequenceLength;
        }

        return end;
    }

    /// <summary>Adds the text between two non-breaking spaces, since a number and its unit are set in different faces.</summary>
    int AddPart(TextWord word, int start, int end)
    {
        // Looking from the second character on leaves a firm space at the head of its part. "5 kg"
        // with such a space becomes "5", which is a number, and " kg", which is not.
        var partEnd = start + 1;
        while (partEnd < end && !TextScript.IsFirmSpace(letters[partEnd])) partEnd++;

        var number = TextScript.IsNumber(letters.AsSpan(start, partEnd - start));
        for (var i = start; i < partEnd;)
        {
            var tone = ToneAt(i, out var toneEnd);
            var wanted = Wanted(tone, number);
            var first = RuneAt(i);
            var face = fonts.FaceFor(first, wanted);
            var direction = TextScript.DirectionOf(first);
            var next = i + first.Utf16SequenceLength;
            while (next < Math.Min(partEnd, toneEnd))
            {
                var letter = RuneAt(next);
                // A joining mark stays with the letter before it whatever face it would get alone,
                // since it can only be combined with that letter within one run.
                if (!TextScript.JoinsPrevious(letter))
                {
                    if (fonts.FaceFor(letter, wanted) != face) break;
                    var turn = TextScript.DirectionOf(letter);
                    if (Opposed(turn, direction)) break;
                    // Leading digits and signs take the direction of the first left-to-right
                    // letter after them; a right-to-left one has already ended the piece above.
                    if (direction == TextDirection.Either) direction = turn;
                }

                next += letter.Utf16SequenceLength;
            }

            var size = TextScript.IsSquare(first) ? SquareSize : number && wanted != WordFace(tone) ? format.Role.Letters.FiguresSize : 1;
            word.Add(Piece(i, next, face, size) with { Direction = direction });
            i = next;
        }

        return partEnd;
    }

    // Digits beside right-to-left letters are a piece of their own, or they would be turned round with them.
    static bool Opposed(TextDirection one, TextDirection other) =>
        one != other && (one == TextDirection.RightToLeft || other == TextDirection.RightToLeft);

    /// <summary>
    /// Tracking and cells follow the size set by tags, but not the correction in size, so squares
    /// and figures are spaced like the words around them. The direction is only a default, which
    /// both callers replace.
    /// </summary>
    TextPiece Piece(int start, int end, FontFace face, float size)
    {
        var tone = ToneAt(start, out _);
        var full = format.FullSize * tone.Size;
        var run = face.Shape(letters.AsSpan(start, end - start), full * size, full * format.Tracking);
        if (tone.Cell > 0) run = run.InCells(full * tone.Cell);

        var color = tone.Color ?? format.Color ?? format.Role.Color;
        if (tone.Alpha is { } alpha) color = color with { Alpha = alpha };
        // A face is slanted by drawing only if it is not the family's italic one, for instance
        // when bold has won over italic in WordFace or a character needed another face.
        var slanted = tone.Italic && (format.Role.Letters.Italic is null || face != format.Role.Letters.Italic);
        return new(run, color, tone, TextDirection.Either, slanted);
    }

    FontFace FaceAt(int index) => WordFace(ToneAt(index, out _));

    FontFace Wanted(TextTone tone, bool number)
    {
        var family = format.Role.Letters;
        if (!number || family.Figures is null) return WordFace(tone);
        return tone.Bold ? family.BoldFigures ?? family.Figures : family.Figures;
    }

    FontFace WordFace(TextTone tone)
    {
        var family = format.Role.Letters;
        if (tone.Bold && family.Bold is { } bold) return bold;
        return tone.Italic && family.Italic is { } italic ? italic : family.Words;
    }

    /// <summary>
    /// Relies on tones being in rising order with the first at 0, so the last one that starts at or
    /// before the index applies. The end is exclusive.
    /// </summary>
    TextTone ToneAt(int index, out int end)
    {
        var i = tones.Count - 1;
        while (i > 0 && tones[i].Start > index) i--;
        end = i + 1 < tones.Count ? tones[i + 1].Start : letters.Length;
        return tones[i].Tone;
    }

    // Half a surrogate pair is shown as the replacement character.
    Rune RuneAt(int index) => Rune.TryGetRuneAt(letters, index, out var letter) ? letter : Rune.ReplacementChar;
}

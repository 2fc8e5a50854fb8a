using System.Globalization;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Writes what a player types into a field of several lines. The line with the caret is always in view.</summary>
sealed class TypedLines(Lettering letters)
{
    const float LineHeight = 38;

    // No line holds more; of a text that was pasted by mistake, only so much around the caret is looked at.
    const int MostLettersInLine = 160;
    const int Reach = 2400;

    public void Draw(SKCanvas canvas, SKRect room, in ControlFace face, float size, SKColor ink, bool typing)
    {
        // With a break after the last line too, the caret always stands before the end of its line.
        var text = face.Text + "\n";
        var caret = typing ? text.Length - 1 - face.BehindCaret : 0;
        var fitting = Math.Max(1, (int)(room.Height / LineHeight));
        var lines = new List<(int Start, int End)>();
        var caretLine = -1;
        for (var start = Math.Max(0, caret - Reach); caretLine < 0 || (lines.Count < fitting && start < text.Length); start = lines[^1].End)
        {
            lines.Add((start, EndOfLine(text, start, room.Width, size)));
            if (caretLine < 0 && caret < lines[^1].End) caretLine = lines.Count - 1;
        }

        var top = room.Top;
        foreach (var (start, end) in lines.TakeLast(fitting))
        {
            var line = new SKRect(room.Left, top, room.Right + size, top += LineHeight);
            var words = text[start..end].TrimEnd('\n');
            if (face.Marked) canvas.Body(new(line.Left - 3, line.Top, line.Left + Width(words, size) + 3, line.Bottom), 6, Palette.Gold.Faded(0.35f));
            letters.Write(canvas, words, line, letters.Words, size, ink, verbatim: true);
            if (!typing || face.Marked || start != lines[caretLine].Start) continue;
            var left = line.Left + Width(text[start..caret], size);
            using var paint = new SKPaint { Color = Palette.LightGold };
            canvas.DrawRect(new(left, line.MidY - 17, left + canvas.AtLeastAPixel(2.4f), line.MidY + 17), paint);
        }
    }

    /// <summary>The line ends after a written break, after the last space that fits, or else after the last letter that does.</summary>
    int EndOfLine(string text, int start, float width, float size)
    {
        var rest = text.Substring(start, Math.Min(MostLettersInLine, text.Length - start));
        if (rest.IndexOf('\n') is >= 0 and var written)
        {
            rest = rest[..written];
            if (Width(rest, size) <= width) return start + written + 1;
        }

        var places = StringInfo.ParseCombiningCharacters(rest);
        var (fits, tooMany) = (1, places.Length);
        while (tooMany - fits > 1)
        {
            var middle = (fits + tooMany) / 2;
            if (Width(rest[..places[middle]], size) <= width) fits = middle;
            else tooMany = middle;
        }

        var end = fits < places.Length ? places[fits] : rest.Length;
        return start + (rest.LastIndexOf(' ', end - 1) is > 0 and var blank ? blank + 1 : end);
    }

    // A trailing space is measured only when something follows it.
    float Width(string words, float size) =>
        letters.Width(words + "|", letters.Words, size, verbatim: true) - letters.Width("|", letters.Words, size, verbatim: true);
}

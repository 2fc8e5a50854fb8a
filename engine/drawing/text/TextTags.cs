/*
 * Splits a tagged text into plain letters and a list of tones, each with the index in those
 * letters from which it holds. Read scans the text and hands whatever stands between angle
 * brackets to Take, which opens or closes a tag and so changes the current tone. If Take refuses,
 * the bracket is kept as an ordinary letter and scanning goes on right behind it. The tone before
 * each open tag is remembered, so that closing can bring back what that tag changed.
 */
using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>Takes the tags out of a text and records what they change. Unknown tags stay in the text.</summary>
sealed class TextTags
{
    // A text may come from a server, and its picture has to fit into the memory.
    const float MostTimesLarger = 4;

    readonly StringBuilder letters = new();
    readonly List<(string Kind, TextTone Before)> open = [];
    readonly float fullSize;
    TextTone tone = new();

    TextTags(float fullSize) => this.fullSize = fullSize;

    /// <summary>The text without its tags, and the index from which each tone applies.</summary>
    public static (string Letters, List<(int Start, TextTone Tone)> Tones) Read(string text, float fullSize)
    {
        var reader = new TextTags(fullSize);
        var tones = new List<(int, TextTone)> { (0, reader.tone) };
        for (var i = 0; i < text.Length; i++)
        {
            var end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            // Refusing costs only the one bracket: in "a < b <b>c" the first try reads " b <b",
            // fails, and the real tag is still found later.
            if (end < 0 || !reader.Take(text[(i + 1)..end]))
            {
                if (text[i] != '\r') reader.letters.Append(text[i]);
                continue;
            }

            i = end;
            // Tags side by side leave one entry, not several with the same start: "<b><i>x" gives
            // a single tone at 0, bold and italic. This keeps the starts strictly rising.
            if (tones[^1].Item1 == reader.letters.Length) tones.RemoveAt(tones.Count - 1);
            tones.Add((reader.letters.Length, reader.tone));
        }

        return (reader.letters.ToString(), tones);
    }

    bool Take(string tag)
    {
        // The bare form is recorded as color, so </color> closes it.
        if (tag.StartsWith('#')) return Open("color", Colored(tag));
        if (tag.StartsWith('/')) return Close(tag[1..].ToLowerInvariant());

        var equals = tag.IndexOf('=');
        var kind = (equals < 0 ? tag : tag[..equals]).ToLowerInvariant();
        var value = equals < 0 ? "" : tag[(equals + 1)..].Trim('"');
        switch (kind)
        {
            case "br":
                letters.Append('\n');
                return true;
            case "b":
                return Open(kind, tone with { Bold = true });
            case "i":
                return Open(kind, tone with { Italic = true });
            case "color":
                return Open(kind, Colored(value));
            case "alpha":
                return Open(kind, Digits(value) is [var alpha] ? tone with { Alpha = alpha } : null);
            case "size":
                return Open(kind, Sized(value));
            case "mspace":
                return Open(kind, Spaced(value));
            case "link":
                return Open(kind, value == "" ? null : tone with { Link = value });
            default:
                return false;
        }
    }

    /// <summary>
    /// Null means that the value could not be read; nothing is recorded then, and the tag stays in
    /// the text.
    /// </summary>
    bool Open(string kind, TextTone? changed)
    {
        if (changed is null) return false;
        open.Add((kind, tone));
        tone = changed.Value;
        return true;
    }

    /// <summary>
    /// Closes the innermost open tag of this kind. A known closing tag without an opening one is
    /// dropped from the text, an unknown one stays in it.
    /// </summary>
    bool Close(string kind)
    {
        if (kind is not ("b" or "i" or "color" or "alpha" or "size" or "mspace" or "link")) return false;
        var index = open.FindLastIndex(tag => tag.Kind == kind);
        if (index < 0) return true;

        var before = open[index].Before;
        open.RemoveAt(index);
        // Only what the tag itself changed goes back, so tags may overlap: in "<b><i>x</b>y</i>"
        // the y is still italic. Color also brings back the alpha, which Colored had cleared.
        tone = kind switch
        {
            "b" => tone with { Bold = before.Bold },
            "i" => tone with { Italic = before.Italic },
            "color" => tone with { Color = before.Color, Alpha = before.Alpha },
            "alpha" => tone with { Alpha = before.Alpha },
            "size" => tone with { Size = before.Size },
            "mspace" => tone with { Cell = before.Cell },
            _ => tone with { Link = before.Link },
        };
        return true;
    }

    TextTone? Colored(string value) => Digits(value) switch
    {
        [var red, var green, var blue] => tone with { Color = new Color(red, green, blue), Alpha = null },
        [var red, var green, var blue, var alpha] => tone with { Color = new Color(red, green, blue, alpha), Alpha = null },
        _ => null,
    };

    /// <summary>
    /// Sizes are relative to the text's own size, not to an enclosing tag. At a full size of 20,
    /// "50%" gives 0.5 and "40" gives 2, while "200" would give 10 and is cut to 4.
    /// </summary>
    TextTone? Sized(string value)
    {
        var size = value.EndsWith('%') ? Number(value[..^1]) / 100 : Number(value) / fullSize;
        return size is { } times ? tone with { Size = Math.Min(times, MostTimesLarger) } : null;
    }

    /// <summary>
    /// Stored relative to the font size, so cells grow with a size tag: "12" at a full size of 20
    /// gives 0.6, the same as "0.6em".
    /// </summary>
    TextTone? Spaced(string value)
    {
        var cell = value.EndsWith("em", StringComparison.Ordinal) ? Number(value[..^2]) : Number(value) / fullSize;
        return cell is { } times ? tone with { Cell = Math.Min(times, MostTimesLarger) } : null;
    }

    /// <summary>
    /// Zero, negative numbers and NaN count as unreadable, which leaves their tag in the text.
    /// </summary>
    static float? Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number > 0 ? number : null;

    /// <summary>
    /// The lengths include the sign and stand for one, three or four bytes; "#FF8000" gives 255,
    /// 128, 0. Checking the letters first keeps FromHexString from throwing.
    /// </summary>
    static byte[]? Digits(string value)
    {
        if (value.Length is not (3 or 7 or 9) || value[0] != '#' || !value.AsSpan(1).ContainsOnlyHex()) return null;
        return Convert.FromHexString(value.AsSpan(1));
    }
}

file static class HexText
{
    public static bool ContainsOnlyHex(this ReadOnlySpan<char> text) => !text.ContainsAnyExcept("0123456789abcdefABCDEF");
}

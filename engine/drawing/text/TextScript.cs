using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>The rules of different writing systems: where a line may break, and which way it is read.</summary>
static class TextScript
{
    const string NeverStartsLine = "、。，．・：；？！」』）］｝〉》】〕ー々〜ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ,.!?:;)]}%";
    const string NeverEndsLine = "「『（［｛〈《【〔([{¥￥$";

    // Particles, endings of verbs and closing brackets, if no other hiragana follows.
    const string EndsPhrase = "はがをにでとのもへやかてたなるばら」』）";

    public static bool IsSpace(char letter) => letter is ' ' or '\t' or '\u3000';

    /// <summary>A non-breaking space, such as the one between a number and its unit.</summary>
    public static bool IsFirmSpace(char letter) => letter is '\u00A0' or '\u202F';

    /// <summary>Chinese, Japanese and Korean characters, which each fill a square.</summary>
    public static bool IsSquare(Rune letter) =>
        letter.Value is (>= 0x2E80 and <= 0x9FFF) or (>= 0xAC00 and <= 0xD7AF) or (>= 0xF900 and <= 0xFAFF)
            or (>= 0xFF00 and <= 0xFFEF) or (>= 0x20000 and <= 0x3FFFF);

    public static bool MayBreakBetween(Rune before, Rune after)
    {
        if (Contains(NeverStartsLine, after) || Contains(NeverEndsLine, before)) return false;
        if (IsSquare(before) || IsSquare(after)) return true;
        return before.Value is '-' or '\u2013' or '\u2014' && Rune.IsLetter(after);
    }

    /// <summary>Whether a reader pauses there. Japanese may break nearly anywhere, but is hard to read when it does so within a word.</summary>
    public static bool BeginsPhrase(char before, char after) =>
        char.GetUnicodeCategory(before) is UnicodeCategory.OtherPunctuation or UnicodeCategory.DashPunctuation
        || (after is not (>= '\u3041' and <= '\u309F') && EndsPhrase.Contains(before));

    public static bool JoinsPrevious(Rune letter) =>
        letter.Value is 0x200D or (>= 0xFE00 and <= 0xFE0F)
        || Rune.GetUnicodeCategory(letter) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark;

    public static TextDirection DirectionOf(Rune letter)
    {
        if (letter.Value is (>= 0x0590 and <= 0x08FF) or (>= 0xFB1D and <= 0xFDFF) or (>= 0xFE70 and <= 0xFEFF))
            return Rune.IsDigit(letter) ? TextDirection.Either : TextDirection.RightToLeft;
        return Rune.IsLetter(letter) ? TextDirection.LeftToRight : TextDirection.Either;
    }

    /// <summary>A word that is a number, with whatever signs belong to it.</summary>
    public static bool IsNumber(ReadOnlySpan<char> word)
    {
        var digits = false;
        foreach (var letter in word.EnumerateRunes())
        {
            if (Rune.IsLetter(letter)) return false;
            digits |= Rune.IsDigit(letter);
        }

        return digits;
    }

    static bool Contains(string letters, Rune letter) => letter.IsBmp && letters.Contains((char)letter.Value);
}

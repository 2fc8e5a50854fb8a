/*
 * Formats integers with the invariant culture, so the player's language changes neither digits nor
 * separators.
 */
using System.Globalization;

namespace Kestrune.Platform.Extra;

/// <summary>Writes numbers as text.</summary>
public static class TextExtensions
{
    /// <summary>"1st", "2nd", "3rd", "11th" …</summary>
    public static string GetOrdinal(this int number)
    {
        // The teens come first: 112 gives (12, 2) and stays "112th", while 122 gives (22, 2) and
        // becomes "122nd".
        var suffix = (number % 100, number % 10) switch
        {
            (11 or 12 or 13, _) => "th",
            (_, 1) => "st",
            (_, 2) => "nd",
            (_, 3) => "rd",
            _ => "th",
        };
        return number.ToString(CultureInfo.InvariantCulture) + suffix;
    }

    /// <summary>"1,234,567" in every language.</summary>
    public static string GetDelimiterFormattedNumber(this long number) => number.ToString("n0", CultureInfo.InvariantCulture);
}

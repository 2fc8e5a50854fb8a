/*
 * Converts ranks through their enum value plus one, so Ten gives "10" and "10" gives Ten again,
 * while ace and court cards use letters.
 */
using System.Globalization;
using Kestrune.Logging;

/// <summary>Ranks as short texts and back.</summary>
public static class RankExtension
{
    public static string GetOneLetterShortName(this Rank rank) => rank switch
    {
        Rank.Ace => "A",
        Rank.Jack => "J",
        Rank.Queen => "Q",
        Rank.King => "K",
        _ => ((int)rank + 1).ToString(CultureInfo.InvariantCulture),
    };

    public static Rank ToRank(this string text)
    {
        // Numbers reach past ten, so "1" also gives Ace and "12" gives Queen.
        if (int.TryParse(text, CultureInfo.InvariantCulture, out var number) && number is >= 1 and <= 13) return (Rank)(number - 1);

        switch (text)
        {
            case "A": return Rank.Ace;
            case "K": return Rank.King;
            case "Q": return Rank.Queen;
            case "J": return Rank.Jack;
        }

        // Other texts, lower-case letters included, are logged and become Two; nothing is thrown.
        Log.Error($"[BJ-SYSTEM] Could not convert one letter card format to Rank type. Source string:{text}");
        return Rank.Two;
    }
}

/*
 * Maps hand type, hand and up card to one play, and prints the map as rows of short codes.
 * StrategyCalculator fills it from parallel loops and reads it back when it works out the house
 * edge. Printing needs a play in every cell of the rows, because a missing key throws.
 */
using System.Globalization;
using System.Text;

/// <summary>One play for each hand against each up card, as players learn it.</summary>
public sealed class Chart
{
    readonly Dictionary<(HandScoreType Type, int Hand, int UpCard), StrategyResult> plays = [];

    public StrategyResult this[HandScoreType type, int hand, int upCard]
    {
        get => plays[(type, hand, upCard)];
        set
        {
            // Up cards are worked out on several threads, and a Dictionary cannot take concurrent
            // writes. The getter does not lock, so read only once filling is over.
            lock (plays) plays[(type, hand, upCard)] = value;
        }
    }

    public StrategyResult Of(bool soft, int score, int upCard) => this[soft ? HandScoreType.Soft : HandScoreType.Hard, score, upCard];

    /// <summary>The text that <see cref="HintDataCreator"/> reads.</summary>
    public string ToText(string title)
    {
        var text = new StringBuilder($"/// {title}\n///     2 |  3 |  4 |  5 |  6 |  7 |  8 |  9 | 10 |  A\n");
        // A total of 21 has no row, as it leaves nothing to decide. Soft rows start at 12, a pair
        // of aces.
        AddRows(text, HandScoreType.Hard, 4, 20);
        AddRows(text, HandScoreType.Soft, 12, 20);
        AddRows(text, HandScoreType.Split, 2, 10);
        // Pairs are keyed by the value of one card; aces, stored as 1, are printed last.
        AddRow(text, HandScoreType.Split, 1);
        return text.ToString();
    }

    static string Code(StrategyResult play) => play switch
    {
        StrategyResult.Hit => "h",
        StrategyResult.Stand => "s",
        StrategyResult.DoubleOrHit => "Dh",
        StrategyResult.DoubleOrStand => "Ds",
        StrategyResult.Split => "P",
        StrategyResult.SplitIfDoubleAllowedThenOrHit => "Ph",
        _ => throw new ArgumentOutOfRangeException(nameof(play)),
    };

    void AddRows(StringBuilder text, HandScoreType type, int first, int last)
    {
        text.Append(CultureInfo.InvariantCulture, $"//{type.ToString().ToLowerInvariant()}\n");
        for (var hand = first; hand <= last; hand++) AddRow(text, type, hand);
    }

    void AddRow(StringBuilder text, HandScoreType type, int hand)
    {
        // The ace comes last, as in the heading and in HintDataCreator.dealerScores, which names
        // cells by position.
        int[] upCards = [2, 3, 4, 5, 6, 7, 8, 9, 10, 1];
        var cells = upCards.Select(upCard => Code(this[type, hand, upCard]).PadLeft(2));
        text.Append((hand == 1 ? "A" : hand.ToString(CultureInfo.InvariantCulture)).PadLeft(4));
        text.Append(": ").AppendJoin(" | ", cells).Append('\n');
    }
}

/*
 * Looks up the advised play for a player's hand against the dealer's first card. GetSolution
 * classifies the hand as split, soft or hard, builds a text key through KeyOf and searches the
 * table that fits the number of decks. Both tables are loaded when the object is created. Hands
 * that cannot be judged, and keys that are missing, give Unknown.
 */
using System.Globalization;
using KestRune;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>Knows the best play for every hand, from tables worked out beforehand for two decks and for more.</summary>
public sealed class BlackjackBasicStrategy
{
    public const string DataFileName = "BasicStrategy";

    const int HighestCard = 10;

    readonly Dictionary<string, StrategyResult> data2 = Load(DataFileName + "_2");
    readonly Dictionary<string, StrategyResult> data468 = Load(DataFileName + "_468");
    /// <summary>
    /// Indexed by hand type, count and the dealer's card value. The sizes are one above the highest
    /// value, so that values serve as indexes directly.
    /// </summary>
    readonly string?[,,] keys = new string?[Enum.GetValues<HandScoreType>().Length, Hand.MaxScore + 1, HighestCard + 1];

    /// <summary>How the tables name the hand's first card: "A", or what it counts.</summary>
    public static string GetFirstCardKey(Hand hand) =>
        hand[0].Rank == Rank.Ace ? "A" : hand[0].Value.ToString(CultureInfo.InvariantCulture);

    public StrategyResult GetSolution(int deckCount, Hand? dealerHand, Hand? playerHand, bool dealerHitsOnSoft17, bool splitAllowed)
    {
        // A decision needs a visible dealer card and at least two player cards.
        if (dealerHand is not { CardsCount: > 0 } || playerHand is not { CardsCount: > 1 }) return StrategyResult.Unknown;

        var score = playerHand.Score;
        if (score > Hand.MaxScore) return StrategyResult.Unknown;

        // The order matters: a pair of aces may be soft as well, but has to be looked up as a pair
        // while splitting is allowed. If it is not, the same cards are judged by their score.
        var type = splitAllowed && playerHand.CanSplit ? HandScoreType.Split
            : playerHand.IsSoft ? HandScoreType.Soft
            : HandScoreType.Hard;
        // At 21 the answer is fixed, so the tables are not consulted.
        if (type != HandScoreType.Split && score == Hand.MaxScore) return StrategyResult.Stand;

        var key = KeyOf(type, playerHand, dealerHand);
        // Any number of decks other than two uses the second table.
        var table = deckCount == 2 ? data2 : data468;
        // Entries with the prefix "hit17." take precedence when the dealer hits soft 17. Where
        // there is none, the plain key applies, so the tables need to list only the differences.
        if (!(dealerHitsOnSoft17 && table.TryGetValue("hit17." + key, out var result)) && !table.TryGetValue(key, out result))
        {
            Log.Error($"[BJ-GAMEPLAY] Can't find hint base on strategy for {key} key");
            return StrategyResult.Unknown;
        }

        Log.Logger.Info?.Log($"[BJ-GAMEPLAY] Returning Hint Result for {key}: {result}");
        return result;
    }

    // The keys are cached, since a simulation asks for each of them thousands of times.
    string KeyOf(HandScoreType type, Hand playerHand, Hand dealerHand)
    {
        var pair = type == HandScoreType.Split;
        var count = pair ? playerHand[0].Value : playerHand.Score;
        // A hard 16 against a card that counts ten gives "Hard.16.10". A pair is named by its
        // first card instead of its total, so two eights give "Split.8.10".
        return keys[(int)type, count, dealerHand[0].Value] ??=
            $"{type}.{(pair ? GetFirstCardKey(playerHand) : count.ToString(CultureInfo.InvariantCulture))}.{GetFirstCardKey(dealerHand)}";
    }

    static Dictionary<string, StrategyResult> Load(string name) =>
        JSON.DeserializeFromResources<Dictionary<string, StrategyResult>>(name, []);
}

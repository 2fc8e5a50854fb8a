/*
 * Keeps cards in the order dealt and counts them afresh whenever a score is read, so turning a
 * card up changes the result without the hand being told. Every score runs through the same small
 * counter, which sums the hard values and remembers whether an ace was seen. The game's turn code
 * adds cards and sets the state flags, while the dealer's drawing rule and the mercy mechanic read
 * the scores.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>The cards of one hand and what they count.</summary>
public class Hand
{
    public const int MaxScore = 21;

    readonly List<Card> cards = new(8);

    public Hand(int index) => Index = index;

    /// <summary>0 for the dealer's hand and the player's first, 1 for the hand that a split made.</summary>
    public int Index { get; }

    public bool IsStood { get; set; }

    public bool IsSplit { get; set; }

    public bool IsDoubleDown { get; set; }

    public virtual bool IsPlayerHand => false;

    /// <summary>A copy, in the order dealt.</summary>
    public Card[] Cards => [.. cards];

    public int CardsCount => cards.Count;

    /// <summary>
    /// Leaves out face-down cards: a dealer with a king up and a seven down scores 10 here but 17
    /// in HiddenScore.
    /// </summary>
    public int Score => CalculateScore(Dealt, allowSoft: true, ignoreFlip: false);

    public int HardScore => CalculateScore(Dealt, allowSoft: false, ignoreFlip: false);

    /// <summary>What the hand is worth once every card is turned.</summary>
    public int HiddenScore => CalculateScore(Dealt, allowSoft: true, ignoreFlip: true);

    public bool IsSoft => IsCardsSoft(Dealt);

    public bool IsBusted => Score > MaxScore;

    /// <summary>Counts face-down cards too: the dealer's natural is one before it is shown.</summary>
    public bool IsNaturalBlackjack => cards.Count == 2 && (IsAceWithTen(cards[0], cards[1]) || IsAceWithTen(cards[1], cards[0]));

    /// <summary>
    /// Compares values and not ranks, so a king and a ten can be split.
    /// </summary>
    public bool CanSplit => cards.Count == 2 && cards[0].Value == cards[1].Value;

    public bool CanDoubleDown => cards.Count == 2;

    public string ScoreText
    {
        get
        {
            var score = Score;
            // A hand that can still change shows both counts: an ace and a six give "7/17", but
            // once the hand has stood it gives "17".
            var oneNumber = IsStood || IsDoubleDown || score >= MaxScore || IsNaturalBlackjack || !IsSoft;
            return oneNumber ? score.ToString(CultureInfo.InvariantCulture) : string.Create(CultureInfo.InvariantCulture, $"{HardScore}/{score}");
        }
    }

    /// <summary>
    /// Looks straight into the list's storage without copying, so no card may be added or removed
    /// while the span is in use.
    /// </summary>
    ReadOnlySpan<Card> Dealt => CollectionsMarshal.AsSpan(cards);

    public Card this[int place] => cards[place];

    public static int CalculateScore(ReadOnlySpan<Card> cards, bool allowSoft, bool ignoreFlip) =>
        Count(cards, ignoreFlip).Score(allowSoft);

    public static bool IsCardsSoft(ReadOnlySpan<Card> cards) => Count(cards, ignoreFlip: false).IsSoft;

    public void AddCard(Card card) => cards.Add(card);

    /// <summary>
    /// Needs exactly two cards; otherwise the hand stays as it is and the result is null.
    /// </summary>
    public Card? PullOutSecondCard()
    {
        if (cards.Count != 2)
        {
            Log.Info($"[BJ-GAMEPLAY] Can't pull out the second card from hand, because count of the cards is {cards.Count}, but need to be 2.");
            return null;
        }

        var card = cards[1];
        cards.RemoveAt(1);
        return card;
    }

    /// <summary>What the hand would count with one card more.</summary>
    public int CalculateScoreWithExtraCards(Card extraCard, bool allowSoft, bool ignoreFlip)
    {
        var count = Count(Dealt, ignoreFlip);
        // The extra card obeys the flip rule too: one fresh from the shoe lies face down and adds
        // nothing unless ignoreFlip is set.
        count.Add(extraCard, ignoreFlip);
        return count.Score(allowSoft);
    }

    static bool IsAceWithTen(Card ace, Card ten) => ace.Rank == Rank.Ace && ten.Value == 10;

    static CardCount Count(ReadOnlySpan<Card> cards, bool ignoreFlip)
    {
        var count = default(CardCount);
        foreach (var card in cards) count.Add(card, ignoreFlip);
        return count;
    }

    struct CardCount
    {
        int hardScore;
        bool anyAce;

        /// <summary>
        /// One flag is enough, since two aces at 11 would make 22. Ace and six: 7 + 10 = 17, soft.
        /// With a king added, 17 + 10 = 27, so the hand is hard.
        /// </summary>
        public readonly bool IsSoft => anyAce && hardScore + 10 <= MaxScore;

        public void Add(Card card, bool ignoreFlip)
        {
            if (card.IsFlippedDown && !ignoreFlip) return;
            hardScore += card.Value;
            anyAce |= card.Rank == Rank.Ace;
        }

        public readonly int Score(bool allowSoft) => allowSoft && IsSoft ? hardScore + 10 : hardScore;
    }
}

using Engine;
using KestRune;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>
/// The shoe: several decks shuffled together and dealt from the front. A yellow card somewhere in it tells the table when to
/// build a new one.
/// </summary>
public sealed class Deck
{
    public const int NumberOfShuffles = 5;

    const int Suits = 4;
    const int Ranks = 13;

    readonly List<Card> cards;
    readonly int initialNumberOfCards;
    readonly float recreateDeckPercentage;

    public Deck(int decksCount)
    {
        Log.Logger.Info?.Log($"[BJ-GAMEPLAY] Deck: Created new one with number of decks {decksCount}");
        DecksCount = decksCount;
        cards = new List<Card>(Math.Max(decksCount, 0) * Suits * Ranks);
        for (var i = 0; i < decksCount; i++) cards.AddRange(ShuffledSingleDeck());
        initialNumberOfCards = cards.Count;
        ShuffleDeck(cards, NumberOfShuffles);
        recreateDeckPercentage =
            RunningGame.Current.Chance.Between(BlackjackConfig.DeckYellowCardMinRange, BlackjackConfig.DeckYellowCardMaxRange);
    }

    /// <summary>Raised once for each shoe, just before the card at the yellow card's place is taken.</summary>
    public event Action? YellowCardReached;

    /// <summary>The cards still in the shoe, the next one first. The list is the shoe itself, not a copy.</summary>
    public List<Card> Cards => cards;

    public int DecksCount { get; }

    public bool NeedToShuffle { get; set; }

    // Single precision throughout: the card at which the shoe ends depends on it.
    int YellowCardNumber => (int)((1 - recreateDeckPercentage) * initialNumberOfCards);

    public static void ShuffleDeck(List<Card> cards, int numberOfShuffles)
    {
        // Shuffle indices instead of cards: swapping references is several times slower, since the garbage collector tracks each write.
        var order = Enumerable.Range(0, cards.Count).ToArray();
        var chance = QuickChance.From(RunningGame.Current.Chance);
        for (var pass = 0; pass < numberOfShuffles; pass++)
        {
            for (var i = 0; i < order.Length; i++)
            {
                var other = i + chance.Int(order.Length - i);
                (order[i], order[other]) = (order[other], order[i]);
            }
        }

        var before = cards.ToArray();
        for (var i = 0; i < order.Length; i++) cards[i] = before[order[i]];
    }

    public Card GetCard() => GetCard(0)!;

    /// <summary>Takes a card out of the shoe. An empty shoe gives a random card, and an index outside the shoe gives null.</summary>
    public Card? GetCard(int index)
    {
        if (cards.Count == 0)
        {
            SDK.Analytics.LogEvent("Get_Card_From_Empty_Deck");
            Log.Info("[BJ-GAMEPLAY] Deck: Trying to get a card but the Deck is Empty. Generating a random card.");
            return new Card();
        }

        if (index < 0 || index >= cards.Count)
        {
            Log.Error($"[BJ-GAMEPLAY] Deck: You are trying to get a card from deck with index={index}, but the number of cards is {cards.Count}");
            return null;
        }

        if (!NeedToShuffle && cards.Count <= YellowCardNumber) ReachYellowCard();

        var card = cards[index];
        cards.RemoveAt(index);
        return card;
    }

    public void SwitchTwoCards(int index1, int index2) => (cards[index1], cards[index2]) = (cards[index2], cards[index1]);

    /// <summary>
    /// Puts a card back at a random place, no earlier than the given one. It becomes the last card only if that place is the end.
    /// </summary>
    public void InsertCardToRandomPosition(Card card, int allowedStartPosition)
    {
        var position = allowedStartPosition < cards.Count
            ? RunningGame.Current.Chance.Int(allowedStartPosition, cards.Count)
            : allowedStartPosition;
        cards.Insert(position, card);
    }

    /// <summary>Decides what is dealt next, for the debug screens.</summary>
    public void ModifyWithDebugCards(IReadOnlyList<Rank> ranks)
    {
        for (var i = 0; i < ranks.Count; i++) cards[i] = new Card((Suit)RunningGame.Current.Chance.Int(Suits), ranks[i]);
    }

    static List<Card> ShuffledSingleDeck()
    {
        var deck = new List<Card>(Suits * Ranks);
        for (var suit = 0; suit < Suits; suit++)
        {
            for (var rank = 0; rank < Ranks; rank++) deck.Add(new Card((Suit)suit, (Rank)rank));
        }

        ShuffleDeck(deck, NumberOfShuffles);
        return deck;
    }

    void ReachYellowCard()
    {
        Log.Logger.Info?.Log(
            $"[BJ-GAMEPLAY] Deck: Yellow card reached. InitialCardsCount={initialNumberOfCards} CurrentCount={cards.Count} " +
            $"YellowCardNumber={YellowCardNumber}");
        NeedToShuffle = true;
        YellowCardReached?.SafeInvoke();
    }
}

using Blackjack;

namespace Tests.Table;

static class Hands
{
    /// <summary>A hand of open cards, written like "A 10 K".</summary>
    public static Hand Of(string cards) => new Hand(0).With(cards);

    public static Hand With(this Hand hand, string cards)
    {
        foreach (var text in cards.Split(' '))
        {
            var card = new Card(Suit.Spades, text.ToRank());
            card.FlipUp();
            hand.AddCard(card);
        }

        return hand;
    }
}

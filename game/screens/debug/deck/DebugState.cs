using Newtonsoft.Json;

namespace Blackjack;

/// <summary>A deal that a tester wants to see: both hands, and the cards that follow.</summary>
[JsonObject(ItemRequired = Required.Always)]
public sealed record DebugState(
    string Name, Rank FirstPlayerCard, Rank SecondPlayerCard, Rank FirstDealerCard, Rank SecondDealerCard, IReadOnlyList<Rank> NextCards)
{
    public List<Rank> InDealingOrder() => [FirstPlayerCard, FirstDealerCard, SecondPlayerCard, SecondDealerCard, .. NextCards];

    /// <summary>Makes these the next cards of the shoe, or tells the tester why they cannot be.</summary>
    public bool TryPutIntoShoe()
    {
        var ranks = InDealingOrder();
        if (RegularGameMode.Instance is not { Game: { } game })
        {
            DebugInput.Refuse("Cards can be set only at a regular table");
            return false;
        }

        if (ranks.Count > game.Deck.Cards.Count)
        {
            DebugInput.Refuse($"The shoe has only {game.Deck.Cards.Count} cards left");
            return false;
        }

        game.ModifyDeckWithDebugCards(ranks);
        return true;
    }
}

/*
 * Adds a stake to a hand: PlaceBet overwrites it and DoubleBet doubles whatever is there, so 50
 * becomes 100 and an unplaced bet stays 0.
 */
using System.Text;

namespace Blackjack;

/// <summary>A hand with the player's stake on it.</summary>
public sealed class PlayerHand : Hand
{
    public PlayerHand(int index)
        : base(index)
    {
    }

    public long Bet { get; private set; }

    public override bool IsPlayerHand => true;

    public void PlaceBet(long bet) => Bet = bet;

    public void DoubleBet() => Bet *= 2;

    public override string ToString()
    {
        // Every card ends with a space, so an empty hand gives only the score.
        var text = new StringBuilder();
        for (var i = 0; i < CardsCount; i++) text.Append(this[i].ShortName).Append(' ');
        return text.Append("Score: ").Append(ScoreText).ToString();
    }
}

namespace Blackjack;

/// <summary>How a hand, or the insurance, has ended, as the player is told.</summary>
public enum HandState
{
    Busted = 0,
    Won = 1,
    Push = 2,
    Blackjack = 3,
    Lost = 4,
    InsuranceLost = 5,
}

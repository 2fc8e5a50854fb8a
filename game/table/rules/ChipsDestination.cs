namespace Blackjack;

/// <summary>Where a stake goes once its hand is decided.</summary>
public enum ChipsDestination
{
    Player = 0,
    Dealer = 1,
}

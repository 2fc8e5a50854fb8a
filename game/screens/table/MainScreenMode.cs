namespace Blackjack;

/// <summary>Whether the table's screen shows the controls for betting or for playing.</summary>
public enum MainScreenMode
{
    Bet = 0,
    Game = 1,
}

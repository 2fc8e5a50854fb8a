namespace Blackjack;

public enum MainScreenMode
{
    Bet = 0,
    Game = 1,
}

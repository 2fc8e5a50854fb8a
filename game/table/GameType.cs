namespace Blackjack;

public enum GameType
{
    RegularGame = 0,
    DailyChallenge = 1,
}

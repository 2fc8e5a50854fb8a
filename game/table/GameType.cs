namespace Blackjack;

/// <summary>The games that can be played at a table.</summary>
public enum GameType
{
    RegularGame = 0,
    DailyChallenge = 1,
}

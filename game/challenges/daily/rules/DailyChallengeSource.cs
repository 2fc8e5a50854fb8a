namespace Blackjack.DailyChallenges;

/// <summary>From where the player started a challenge.</summary>
public enum DailyChallengeSource
{
    Calendar = 0,
    Replay = 1,
    Push = 2,
    GameScreen = 3,
}

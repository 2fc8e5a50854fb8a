namespace Blackjack.DailyChallenges;

/// <summary>What the player would do with the cards of a daily challenge.</summary>
public enum Answer
{
    Hit = 0,
    Stand = 1,
    Double = 2,
    Split = 3,
    Insure = 4,
    DontInsure = 5,
}

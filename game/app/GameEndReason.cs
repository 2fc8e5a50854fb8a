namespace Blackjack;

/// <summary>How a round counts in the figures.</summary>
public enum GameEndReason
{
    Win = 0,
    Lose = 1,
    Draw = 4,
}

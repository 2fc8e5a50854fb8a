namespace KestRune.Analytics;

/// <summary>How a round ended, as analytics reports it.</summary>
public enum GameEndReason
{
    Win,
    Lose,
    Abandon,
    Discontinue,
    Draw,
}

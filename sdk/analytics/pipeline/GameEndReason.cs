namespace KestRune.Analytics;

public enum GameEndReason
{
    Win,
    Lose,
    Abandon,
    Discontinue,
    Draw,
}

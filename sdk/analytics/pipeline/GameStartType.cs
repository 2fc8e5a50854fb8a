namespace KestRune.Analytics;

/// <summary>How a round began, as analytics reports it.</summary>
public enum GameStartType
{
    New,
    Replay,
    Continue,
    PlayOn,
}

namespace KestRune.Analytics;

public enum GameStartType
{
    New,
    Replay,
    Continue,
    PlayOn,
}

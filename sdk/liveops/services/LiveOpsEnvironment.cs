namespace KestRune.LiveOps;

/// <summary>Numbered like the game server's environments.</summary>
public enum LiveOpsEnvironment
{
    Production,
    Staging,
    Development,
}

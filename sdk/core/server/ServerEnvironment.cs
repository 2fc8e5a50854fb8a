namespace KestRune.GameServer;

/// <summary>Which set of servers the game talks to.</summary>
public enum ServerEnvironment
{
    Production,
    Staging,
    Development,
}

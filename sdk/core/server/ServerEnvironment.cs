namespace KestRune.GameServer;

public enum ServerEnvironment
{
    Production,
    Staging,
    Development,
}

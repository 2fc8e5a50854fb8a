namespace KestRune.GameServer;

/// <summary>The refusals that the game acts on.</summary>
public static class ErrorCodes
{
    public const long TokenIsEmpty = 2000;
    public const long InvalidToken = 2020;
    public const long UpdateRequired = 3001;
    public const long UserBanned = 3002;
    public const long NoIntent = 4102;
    public const long DuplicateIntent = 4103;
}

using Engine;

namespace Platform;

/// <summary>The system's setting for how much is logged.</summary>
public static class SystemLog
{
    /// <summary>From 0 on it overrules whatever level the game chooses. It is read once, when logging starts.</summary>
    public static readonly Answer<int> LevelOverride =
        new("log_level", "0 to 3 overrules the game's log level; the game chooses", () => -1);

    static readonly PerGame<int> level = new(0);

    /// <summary>The level that the game logs at, as it last told the system.</summary>
    public static int Level
    {
        get => level.Value;
        set => level.Value = value;
    }
}

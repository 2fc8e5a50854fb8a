using Engine;

namespace Platform;

/// <summary>The system's side of logging: it may overrule how much the game writes, and is told how much that is.</summary>
public static class SystemLog
{
    static readonly PerGame<int> level = new(0);

    /// <summary>Below 0 nothing is overruled.</summary>
    public static readonly Answer<int> LevelOverride = new("log_level", () => -1);

    public static int Level
    {
        get => level.Value;
        set => level.Value = value;
    }
}

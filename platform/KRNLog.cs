using Engine;

namespace Platform;

/// <summary>The device's own say in how much is logged.</summary>
public static class KRNLog
{
    static readonly PerGame<int> levelOverride = new(-1);
    static readonly PerGame<int> level = new(0);

    /// <summary>From 0 on it overrules whatever level the game chooses. It is read once, when logging starts.</summary>
    public static int LogLevelOverride
    {
        get => levelOverride.Value;
        set => levelOverride.Value = value;
    }

    /// <summary>The level that the game logs at, as it last told the device.</summary>
    public static int LogLevel
    {
        get => level.Value;
        set => level.Value = value;
    }
}

using Platform;

namespace KestRune;

/// <summary>Milliseconds since the system started the game.</summary>
public static class StartupTime
{
    public static bool Initialized() => true;

    public static long GetTimeFromStartup() => ProcessAge.Milliseconds.Value;

    /// <summary>Only iOS measures this.</summary>
    public static long GetTimeFromStartupSysctl() => 0;
}

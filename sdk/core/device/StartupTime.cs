using Platform;

namespace KestRune;

/// <summary>Milliseconds since the system started the game.</summary>
public static class StartupTime
{
    public static bool Initialized() => true;

    public static long GetTimeFromStartup() => ProcessAge.Milliseconds.Value;

    /// <summary>Always 0: this system does not measure it.</summary>
    public static long GetTimeFromStartupSysctl() => 0;
}

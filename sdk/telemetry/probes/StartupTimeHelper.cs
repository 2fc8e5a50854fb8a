namespace Kestrune.Telemetry.Helpers;

/// <summary>Milliseconds since the game was started; -1 when that is not known.</summary>
public static class StartupTimeHelper
{
    public static long GetTimeFromStartup() => AndroidActivityStartupTime.GetMillisecondsSinceStartup();
}

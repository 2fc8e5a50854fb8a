using Platform;

namespace Kestrune.Telemetry.Helpers;

/// <summary>Asks the system how long ago it started the game.</summary>
public static class AndroidActivityStartupTime
{
    public static long GetMillisecondsSinceStartup() => Probe.Ask("ActivityStartupTime", static () => ProcessAge.Milliseconds.Value, -1);
}

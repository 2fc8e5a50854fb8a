using Platform;

namespace Kestrune.Telemetry.Helpers;

/// <summary>Asks the system when it last ended the game for lack of memory.</summary>
public sealed class LMKsAndroidProxy
{
    public long GetLastLowMemoryExitTimestamp() => Probe.Ask("LMKsHelper", static () => MachineMemory.LastKill.Value, 0);
}

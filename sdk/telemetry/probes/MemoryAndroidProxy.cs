/*
 * Reads free memory and the game's own use in bytes through Probe.Ask, so a failed reading is
 * journalled and returned as -1.
 */
using Platform;

namespace Kestrune.Telemetry.Helpers;

/// <summary>Asks the system about memory.</summary>
public sealed class MemoryAndroidProxy
{
    public long GetAvailableMemoryInBytes() => Probe.Ask("MemoryHelper", static () => MachineMemory.Available.Value, -1);

    public long GetUsedMemoryInBytes() => Probe.Ask("MemoryHelper", static () => MachineMemory.UsedByGame.Value, -1);
}

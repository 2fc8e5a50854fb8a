namespace Platform;

/// <summary>How much memory the machine has and how much of it is free, in bytes.</summary>
public static class MachineMemory
{
    public static readonly Answer<long> Total =
        new("memory_total", "bytes of memory; this machine's", () => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes);

    /// <summary>-1 while it is not known.</summary>
    public static readonly Answer<long> Available = new("memory_available", "bytes of free memory; this machine's", AskAvailable);

    public static readonly Answer<bool> IsLow = new("memory_low", "memory is running out; when less than a tenth is free", AskIsLow);

    public static readonly Answer<long> UsedByGame = new("memory_used", "bytes that the game uses; its working set", AskUsed);

    public static readonly Answer<long> LastKill =
        new("memory_kill", "the time stamp at which the system last ended the game for lack of memory; 0, never", () => 0);

    static readonly KernelFigure KernelsAvailable = new("/proc/meminfo", "MemAvailable");
    static readonly KernelFigure KernelsResident = new("/proc/self/status", "VmRSS");

    static bool AskIsLow() => Available.Value is >= 0 and var free && free < Total.Value / 10;

    static long AskUsed() => KernelsResident.Bytes ?? Environment.WorkingSet;

    static long AskAvailable()
    {
        if (KernelsAvailable.Bytes is { } bytes) return bytes;

        // The collector's figure is as old as its last collection, and before the first it calls all memory free.
        var seen = GC.GetGCMemoryInfo();
        return seen.Index == 0 ? -1 : seen.TotalAvailableMemoryBytes - seen.MemoryLoadBytes;
    }
}

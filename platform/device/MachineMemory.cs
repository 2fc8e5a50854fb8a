namespace Platform;

/// <summary>How much memory the machine has and how much of it is free, in bytes.</summary>
public static class MachineMemory
{
    public static readonly Answer<long> Total = new("memory_total", "bytes of memory; this machine's", () => Now.TotalAvailableMemoryBytes);

    public static readonly Answer<long> Available =
        new("memory_available", "bytes of free memory; this machine's", () => Now.TotalAvailableMemoryBytes - Now.MemoryLoadBytes);

    public static readonly Answer<bool> IsLow =
        new("memory_low", "memory is running out; as on this machine", () => Now.MemoryLoadBytes >= Now.HighMemoryLoadThresholdBytes);

    public static readonly Answer<long> UsedByGame = new("memory_used", "bytes that the game uses; its working set", () => Environment.WorkingSet);

    static GCMemoryInfo Now => GC.GetGCMemoryInfo();
}

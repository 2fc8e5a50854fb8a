namespace Platform;

/// <summary>How much memory the machine has and how much of it is free, in bytes.</summary>
public static class MachineMemory
{
    public static readonly Answer<long> Total = new("memory_total", () => Now.TotalAvailableMemoryBytes);

    public static readonly Answer<long> Available = new("memory_available", () => Now.TotalAvailableMemoryBytes - Now.MemoryLoadBytes);

    /// <summary>So little is left that the system may soon end programs.</summary>
    public static readonly Answer<bool> IsLow = new("memory_low", () => Now.MemoryLoadBytes >= Now.HighMemoryLoadThresholdBytes);

    static GCMemoryInfo Now => GC.GetGCMemoryInfo();
}

using Platform;

namespace KestRune;

/// <summary>Asks the system how much memory there is, and how much of it is free.</summary>
public static class MemoryPlugin
{
    public static MemoryInfo GetMemoryInfo() => new()
    {
        TotalMemory = MachineMemory.Total.Value,
        AvailableMemory = MachineMemory.Available.Value,
        IsLowMemory = MachineMemory.IsLow.Value,
    };
}

using Platform;

namespace KestRune;

public static class MemoryPlugin
{
    public static MemoryInfo GetMemoryInfo() => new()
    {
        TotalMemory = MachineMemory.Total.Value,
        AvailableMemory = MachineMemory.Available.Value,
        IsLowMemory = MachineMemory.IsLow.Value,
    };
}

namespace Kestrune.Telemetry.Helpers;

/// <summary>The memory that is free and that the game uses; -1 when that is not known.</summary>
public sealed class MemoryHelper
{
    readonly MemoryAndroidProxy proxy = new();

    public long GetAvailableMemoryInBytes() => proxy.GetAvailableMemoryInBytes();

    public long GetUsedMemoryInBytes() => proxy.GetUsedMemoryInBytes();
}

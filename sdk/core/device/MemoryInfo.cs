/*
 * Carries one reading of the memory, fixed once it is made, and derives whole megabytes by
 * dividing by 1048576 and dropping the remainder.
 */
namespace KestRune;

/// <summary>The machine's memory, in bytes.</summary>
public sealed class MemoryInfo
{
    const long BytesPerMb = 1024 * 1024;

    public long TotalMemory { get; init; }

    public long AvailableMemory { get; init; }

    public bool IsLowMemory { get; init; }

    public long TotalMemoryMb => TotalMemory / BytesPerMb;

    public long AvailableMemoryMb => AvailableMemory / BytesPerMb;
}

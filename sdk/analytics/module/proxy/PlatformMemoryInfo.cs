namespace Kestrune.Analytics;

/// <summary>The device's memory at one moment, in bytes.</summary>
public sealed record PlatformMemoryInfo(long TotalMemory, long AvailableMemory, bool IsLowMemory) : IMemoryInfo;

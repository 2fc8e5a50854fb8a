using Kestrune.Telemetry.Helpers;

namespace Kestrune.Telemetry;

/// <summary>The memory that the system can still give.</summary>
public sealed class AvailableMemoryProfilerRecorder(MemoryHelper memoryHelper) : NativeMemoryProfilerRecorder(memoryHelper)
{
    protected override long GetNativeValueInBytes() => MemoryHelper.GetAvailableMemoryInBytes();
}

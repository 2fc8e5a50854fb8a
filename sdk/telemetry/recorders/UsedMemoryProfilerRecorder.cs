using Kestrune.Telemetry.Helpers;

namespace Kestrune.Telemetry;

/// <summary>The memory that the game uses.</summary>
public sealed class UsedMemoryProfilerRecorder(MemoryHelper memoryHelper) : NativeMemoryProfilerRecorder(memoryHelper)
{
    protected override long GetNativeValueInBytes() => MemoryHelper.GetUsedMemoryInBytes();
}

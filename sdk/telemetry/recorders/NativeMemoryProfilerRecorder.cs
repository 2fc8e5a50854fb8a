using Engine;
using Kestrune.Telemetry.Helpers;

namespace Kestrune.Telemetry;

/// <summary>Asks the system for a figure of memory, once a frame at most.</summary>
public abstract class NativeMemoryProfilerRecorder(MemoryHelper memoryHelper) : IProfilerRecorder
{
    bool wasStarted;
    long cachedValue;
    long cachedFrame = -1;

    public bool IsRunning { get; private set; }

    /// <summary>In bytes; -1 before the first start.</summary>
    public long LastValue
    {
        get
        {
            if (!wasStarted) return -1;
            var frame = RunningGame.Current.Clock.Frame;
            if (frame != cachedFrame) (cachedValue, cachedFrame) = (GetNativeValueInBytes(), frame);
            return cachedValue;
        }
    }

    protected MemoryHelper MemoryHelper { get; } = memoryHelper;

    public void Start() => wasStarted = IsRunning = true;

    public void Stop() => IsRunning = false;

    protected abstract long GetNativeValueInBytes();
}

namespace Kestrune.Telemetry;

/// <summary>The source of one raw figure.</summary>
public interface IProfilerRecorder
{
    bool IsRunning { get; }

    long LastValue { get; }

    void Start();

    void Stop();
}

/*
 * Names the metrics that aliases map to and collectors report; Undefined comes first, so it is the
 * value a failed alias lookup leaves.
 */
namespace Kestrune.Telemetry;

/// <summary>Everything that can be reported.</summary>
public enum Metric
{
    Undefined,
    FirstLoadTime,
    SubsequentLoadTime,
    FrameStability,
    FrameAverage,
    RuntimeMemory,
    ThermalState,
    BatteryConsumption,
    ResumeTime,
    DownloadFrequency,
    DataDownloadVolume,
    AppInstallSize,
    InstallDownloadSize,
    RuntimeMemorySnapshot,
    MemoryHighWatermark,
    LowMemoryState,
    LMKsConfidence,
}

/*
 * Carries the settings of one test run from a JSON launch argument to LaunchConfigHelper, which
 * copies them over the static CollectorsConfig. Sections and the values in them are nullable, and
 * null means not given, so the JSON need only name what should change. Newtonsoft.Json matches its
 * property names to the parameter names here, so renaming a parameter changes the JSON a tester
 * has to write.
 */
namespace Kestrune.Telemetry;

/// <summary>What a tester can change about telemetry for one run. Whatever is left out stays as it is.</summary>
public sealed record LaunchConfig(
    LaunchConfig.Common? CommonConfig,
    LaunchConfig.BatteryCollectorConfig? BatteryCollector,
    LaunchConfig.DataDownloadCollectorConfig? DataDownloadCollector,
    LaunchConfig.FPSCollectorConfig? FPSCollector,
    LaunchConfig.MemoryCollectorConfig? MemoryCollector,
    LaunchConfig.LoadTimeCollectorConfig? LoadTimeCollector,
    LaunchConfig.ResumeTimeCollectorConfig? ResumeTimeCollector,
    LaunchConfig.ThermalCollectorConfig? ThermalCollector,
    LaunchConfig.RecorderPollingConfig? RecorderPolling,
    LaunchConfig.LowMemoryDebuggerConfig? LowMemoryDebugger)
{
    public sealed record Common(bool? ForceIsFirstStartup);

    public sealed record BatteryCollectorConfig(int? ReportingIntervalInSeconds, int? ReportsToBeSent);

    public sealed record DataDownloadCollectorConfig(int? ReportingIntervalInSeconds);

    public sealed record FPSCollectorConfig(
        int? TargetFrameRate, int? ReportsToBeSent, int? ReportingIntervalInSeconds, int? DefaultFPSThreshold);

    public sealed record MemoryCollectorConfig(int? ReportingIntervalInSeconds, int? ReportsToBeSent);

    public sealed record LoadTimeCollectorConfig(int? MaxValidLoadTimeInMilliseconds);

    /// <summary>
    /// The gap is a float, so it can hold part of a second, such as 0.5, while the other two take
    /// whole numbers.
    /// </summary>
    public sealed record ResumeTimeCollectorConfig(
        int? MaxValidResumeTimeInMilliseconds, int? ReportsToBeSent, float? MaxPauseUnfocusEventGapInSeconds);

    public sealed record ThermalCollectorConfig(int? CheckIntervalInSeconds);

    public sealed record RecorderPollingConfig(int? IntervalInSeconds);

    /// <summary>
    /// The two values work only as a pair: LaunchConfigHelper starts no allocations when either is
    /// null.
    /// </summary>
    public sealed record LowMemoryDebuggerConfig(int? ChunkSize, int? AllocationCadenceInSeconds);
}

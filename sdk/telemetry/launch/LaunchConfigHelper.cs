/*
 * Reads JSON from the telemetry_config launch argument, parses it into a LaunchConfig and writes
 * the values it holds over the static CollectorsConfig. RetrieveConfig is the way in;
 * OverwriteConfigs goes through the sections and hands nearly all values to Assign, which skips
 * those not given. Two sections reach further: the target frame rate goes to the running game's
 * screen, and the low memory values start LowMemoryDebugger.
 */
using Engine;
using Kestrune.Telemetry.Helpers;
using Newtonsoft.Json;

namespace Kestrune.Telemetry;

/// <summary>Applies the <see cref="LaunchConfig"/> that a tester gave as a launch argument.</summary>
public static class LaunchConfigHelper
{
    /// <summary>
    /// A missing or empty argument changes nothing. An exception from parsing or applying ends in
    /// the log and not at the caller; settings assigned before it keep their new values.
    /// </summary>
    public static void RetrieveConfig()
    {
        if (CommandLineArguments.Get("telemetry_config") is not { Length: > 0 } text) return;
        LoggerHelper.LogWarning("[QA] LaunchConfigHelper Loading config...");
        try
        {
            // The JSON text null parses to a null object without any exception, so one is thrown
            // here to end in the same log message.
            OverwriteConfigs(JsonConvert.DeserializeObject<LaunchConfig>(text) ?? throw new JsonException("It is no JSON object."));
        }
        catch (Exception error)
        {
            LoggerHelper.LogError($"[QA] Failed to parse JSON config: {error.Message}");
        }
    }

    /// <summary>
    /// A section that was left out turns the whole null-conditional chain into null, which Assign
    /// takes as not given, so missing sections need no branches.
    /// </summary>
    static void OverwriteConfigs(LaunchConfig config)
    {
        LoggerHelper.LogWarning("[QA] CollectorsConfig Overwriting configs...");
        // False counts as given too: it overwrites the flag, and only null leaves it alone.
        Assign(config.CommonConfig?.ForceIsFirstStartup, ref CollectorsConfig.Common.ForceFirstStartup, "FirstStartup flag");
        Overwrite(config.BatteryCollector, CollectorsConfig.Battery);
        Assign(
            config.DataDownloadCollector?.ReportingIntervalInSeconds,
            ref CollectorsConfig.DataDownloadVolume.ReportingIntervalInSeconds,
            "DataDownloadVolume.ReportingIntervalInSeconds");
        Overwrite(config.FPSCollector, CollectorsConfig.FPS);
        Overwrite(config.MemoryCollector, CollectorsConfig.RuntimeMemory);
        Assign(
            config.LoadTimeCollector?.MaxValidLoadTimeInMilliseconds,
            ref CollectorsConfig.LoadTime.MaxValidLoadTime,
            "LoadTime.MaxValidLoadTime");
        Overwrite(config.ResumeTimeCollector, CollectorsConfig.ResumeTime);
        Assign(
            config.ThermalCollector?.CheckIntervalInSeconds,
            ref CollectorsConfig.ThermalState.CheckIntervalInSeconds,
            "ThermalState.CheckIntervalInSeconds");
        Assign(
            config.RecorderPolling?.IntervalInSeconds,
            ref CollectorsConfig.RecorderPolling.IntervalInSeconds,
            "RecorderPolling.IntervalInSeconds");

        // The pattern needs the section and both numbers: a section with ChunkSize 512 alone
        // starts nothing. This step has to stay last, since the return would skip whatever
        // followed it.
        if (config.LowMemoryDebugger is not { ChunkSize: { } chunkSize, AllocationCadenceInSeconds: { } cadence }) return;
        LowMemoryDebugger.Start(chunkSize, cadence);
        LoggerHelper.Log($"[QA] Start allocations of {chunkSize} with cadence of {cadence}s");
    }

    static void Overwrite(LaunchConfig.BatteryCollectorConfig? given, CollectorsConfig.PeriodicValues values)
    {
        Assign(given?.ReportingIntervalInSeconds, ref values.ReportingIntervalInSeconds, "BatteryCollector.ReportingIntervalInSeconds");
        Assign(given?.ReportsToBeSent, ref values.ReportsToBeSent, "BatteryCollector.ReportsToBeSent");
    }

    static void Overwrite(LaunchConfig.FPSCollectorConfig? given, CollectorsConfig.FPSValues values)
    {
        // The frame rate belongs to the engine's screen and not to the values passed in, so it is
        // set and logged here without Assign.
        if (given?.TargetFrameRate is { } target)
        {
            RunningGame.Current.Screen.TargetFrameRate = target;
            LoggerHelper.Log($"[QA] Assigning new config value {target} to Application.targetFrameRate");
        }

        Assign(given?.ReportsToBeSent, ref values.ReportsToBeSent, "FPSCollector.ReportsToBeSent");
        Assign(given?.ReportingIntervalInSeconds, ref values.ReportingIntervalInSeconds, "FPSCollector.ReportingIntervalInSeconds");
        Assign(given?.DefaultFPSThreshold, ref values.DefaultFPSThreshold, "FPSCollector.DefaultFPSThreshold");
    }

    static void Overwrite(LaunchConfig.MemoryCollectorConfig? given, CollectorsConfig.PeriodicValues values)
    {
        Assign(given?.ReportingIntervalInSeconds, ref values.ReportingIntervalInSeconds, "MemoryCollector.ReportingIntervalInSeconds");
        Assign(given?.ReportsToBeSent, ref values.ReportsToBeSent, "MemoryCollector.ReportsToBeSent");
    }

    static void Overwrite(LaunchConfig.ResumeTimeCollectorConfig? given, CollectorsConfig.ResumeTimeValues values)
    {
        Assign(given?.MaxValidResumeTimeInMilliseconds, ref values.MaxValidResumeTime, "ResumeTimeCollector.MaxValidResumeTime");
        Assign(given?.ReportsToBeSent, ref values.ReportsToBeSent, "ResumeTimeCollector.ReportsToBeSent");
        Assign(
            given?.MaxPauseUnfocusEventGapInSeconds,
            ref values.MaxPauseUnfocusEventGapInSeconds,
            "ResumeTimeCollector.MaxPauseUnfocusEventGapInSeconds");
    }

    /// <summary>
    /// The struct constraint makes the given value a Nullable, and ref makes the write land in the
    /// caller's field. With a setting of 30, a given 0 makes it 0, while null leaves 30 and logs
    /// nothing. The name serves only the log, so it has to be kept in step with the field by hand.
    /// </summary>
    static void Assign<T>(T? given, ref T setting, string name)
        where T : struct
    {
        if (given is not { } value) return;
        setting = value;
        LoggerHelper.Log($"[QA] Assigning new config value {value} to config {name}");
    }
}

/*
 * Holds the limits and intervals that the collectors copy into their own fields when they are
 * constructed. Each group of values sits behind a PerGame holder, whose factory supplies the
 * defaults, and is reached through a static property. The values are mutable fields, so a change
 * has to be made before CollectorsRegistry builds the collectors; one made later does not reach
 * those that already exist.
 */
using Engine;

namespace Kestrune.Telemetry;

/// <summary>How often and for how long the collectors report. Each copies its values when it is made.</summary>
public static class CollectorsConfig
{
    static readonly PerGame<CommonValues> common = new(() => new());
    /// <summary>
    /// Six intervals of 300 seconds cover the first 30 minutes of counted play time.
    /// </summary>
    static readonly PerGame<PeriodicValues> battery = new(() => new() { ReportsToBeSent = 6, ReportingIntervalInSeconds = 300 });
    static readonly PerGame<FPSValues> fps = new(() => new() { ReportsToBeSent = 6, ReportingIntervalInSeconds = 60 });
    /// <summary>
    /// Sixty intervals of 60 seconds cover an hour.
    /// </summary>
    static readonly PerGame<PeriodicValues> runtimeMemory = new(() => new() { ReportsToBeSent = 60, ReportingIntervalInSeconds = 60 });
    static readonly PerGame<ThermalStateValues> thermalState = new(() => new());
    static readonly PerGame<LoadTimeValues> loadTime = new(() => new());
    static readonly PerGame<ResumeTimeValues> resumeTime = new(() => new());
    static readonly PerGame<DataDownloadVolumeValues> dataDownloadVolume = new(() => new());
    static readonly PerGame<RecorderPollingValues> recorderPolling = new(() => new());

    public static CommonValues Common => common.Value;

    public static PeriodicValues Battery => battery.Value;

    public static FPSValues FPS => fps.Value;

    public static PeriodicValues RuntimeMemory => runtimeMemory.Value;

    public static ThermalStateValues ThermalState => thermalState.Value;

    public static LoadTimeValues LoadTime => loadTime.Value;

    public static ResumeTimeValues ResumeTime => resumeTime.Value;

    public static DataDownloadVolumeValues DataDownloadVolume => dataDownloadVolume.Value;

    public static RecorderPollingValues RecorderPolling => recorderPolling.Value;

    public sealed class CommonValues
    {
        /// <summary>
        /// Combined by OR with the startup information, so true forces a first start, while false
        /// leaves the real answer standing.
        /// </summary>
        public bool ForceFirstStartup;
    }

    public class PeriodicValues
    {
        public int ReportsToBeSent;
        public int ReportingIntervalInSeconds;
    }

    public sealed class FPSValues : PeriodicValues
    {
        /// <summary>A sample with fewer frames a second counts as low.</summary>
        public int DefaultFPSThreshold = 45;
    }

    public sealed class ThermalStateValues
    {
        public int CheckIntervalInSeconds = 10;
    }

    public sealed class LoadTimeValues
    {
        /// <summary>In milliseconds.</summary>
        public int MaxValidLoadTime = 300_000;
    }

    public sealed class ResumeTimeValues
    {
        /// <summary>In milliseconds.</summary>
        public int MaxValidResumeTime = 300_000;
        /// <summary>
        /// Only valid measurements count towards this; a rejected resume time does not use one up.
        /// </summary>
        public int ReportsToBeSent = 5;
        /// <summary>
        /// A gap of exactly this length is still measured, since only a longer one is refused.
        /// </summary>
        public float MaxPauseUnfocusEventGapInSeconds = 1;
    }

    public sealed class DataDownloadVolumeValues
    {
        /// <summary>
        /// The collector reports once, so this is the delay before that report and not a period.
        /// </summary>
        public int ReportingIntervalInSeconds = 60;
    }

    public sealed class RecorderPollingValues
    {
        public int IntervalInSeconds = 10;
    }
}

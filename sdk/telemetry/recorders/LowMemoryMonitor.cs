/*
 * Compares free memory with two thresholds at each Refresh and raises Entered or Exited when the
 * state changes. Setup must run first, since without thresholds the monitor is inactive.
 */
using Kestrune.Logging;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <inheritdoc cref="ILowMemoryMonitor"/>
public sealed class LowMemoryMonitor(ITelemetryRemoteConfig remoteConfig, Recorder recorder, ILogger logger)
    : ILowMemoryMonitor, IRefreshable
{
    ILowMemoryConfig? thresholds;
    LastReportedState lastReportedState;

    public event Action? Entered;

    public event Action? Exited;

    // It has nothing to look at unless its recorder is active, and that one tells.
    event Action? IRefreshable.ActiveStateChanged
    {
        add { }
        remove { }
    }

    enum LastReportedState
    {
        /// <summary>
        /// Being first makes this the default, so a new monitor counts memory as sufficient.
        /// </summary>
        Exited,
        Entered,
    }

    public bool IsActive => thresholds != null;

    public void Setup()
    {
        thresholds = remoteConfig.Config?.LowMemory;
        if (thresholds == null)
        {
            logger.Warning?.Log("LowMemoryMonitor: Remote config is null; monitor cannot monitor low memory events");
        }
        else if (thresholds.ExitedThresholdInMB < thresholds.EnteredThresholdInMB)
        {
            logger.Warning?.Log("LowMemoryMonitor: Entered threshold was higher than exited; monitor cannot monitor low memory events");
            // Null switches the monitor off. Equal thresholds pass the check.
            thresholds = null;
        }
    }

    public void Refresh()
    {
        if (thresholds == null || !recorder.IsActive) return;
        // The shift keeps the sign, so -1 stays -1; a division would make it 0, which looks like
        // no free memory.
        var mebibytes = recorder.LastValue >> 20;

        // A reading that failed says nothing about the memory.
        if (mebibytes < 0) return;
        logger.Verbose?.Log($"LowMemoryMonitor: Refreshed with last recorded available memory of {mebibytes}MB");
        // With thresholds 50 and 150, 49 enters and 151 exits; anything between changes nothing,
        // so small swings raise no events. The state is stored before the event, so a handler
        // already finds it updated.
        if (lastReportedState == LastReportedState.Exited && mebibytes < thresholds.EnteredThresholdInMB)
        {
            logger.Verbose?.Log("LowMemoryMonitor: Entered low memory state");
            lastReportedState = LastReportedState.Entered;
            Entered?.Invoke();
        }
        else if (lastReportedState == LastReportedState.Entered && mebibytes > thresholds.ExitedThresholdInMB)
        {
            logger.Verbose?.Log("LowMemoryMonitor: Exited low memory state");
            lastReportedState = LastReportedState.Exited;
            Exited?.Invoke();
        }
    }
}

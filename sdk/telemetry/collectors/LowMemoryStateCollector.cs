/*
 * Passes the low memory monitor's two events on as the texts "entered" and "exited". While
 * enabled, it also holds a vote on the recorder of available memory, which the monitor reads as
 * well.
 */
using Kestrune.Logging;

namespace Kestrune.Telemetry;

/// <summary>Reports when the machine's memory runs low, and when that is over.</summary>
public sealed class LowMemoryStateCollector(
    ILowMemoryMonitor lowMemoryMonitor, IRecorder recorder, IMetricReporter reporter, ILogger logger)
    : MetricCollector(reporter, logger)
{
    const string EnteredStringValue = "entered";
    const string ExitedStringValue = "exited";

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.LowMemoryState];

    protected override void SetEnabled(bool enable)
    {
        // Handlers and vote are withdrawn before they are renewed, so repeated calls do not send a
        // change twice.
        lowMemoryMonitor.Entered -= OnEntered;
        lowMemoryMonitor.Exited -= OnExited;
        recorder.VoteStop(nameof(LowMemoryStateCollector));
        if (!enable) return;
        recorder.VoteStart(nameof(LowMemoryStateCollector));
        lowMemoryMonitor.Entered += OnEntered;
        lowMemoryMonitor.Exited += OnExited;
    }

    void OnEntered() => ReportEvent(Metric.LowMemoryState, EnteredStringValue);

    void OnExited() => ReportEvent(Metric.LowMemoryState, ExitedStringValue);
}

/*
 * Reads the recorder of used memory once per interval and reports the value with a running number.
 * SetEnabled votes for the recorder and subscribes to Update; OnUpdate counts time and, after the
 * last interval, calls SetEnabled(false), which withdraws both.
 */
using Kestrune.Logging;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Reports at intervals how many MiB the game uses.</summary>
public sealed class RuntimeMemoryCollector(
    ITelemetryLifecycleHelper appLifecycleHelper, IRecorder recorder, IMetricReporter reporter, ILogger logger)
    : MetricCollector(reporter, logger)
{
    readonly int reportsToBeSent = CollectorsConfig.RuntimeMemory.ReportsToBeSent;
    readonly int reportingIntervalInSeconds = CollectorsConfig.RuntimeMemory.ReportingIntervalInSeconds;
    int reportsCounter;
    float elapsedReportTime;

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.RuntimeMemory];

    protected override void SetEnabled(bool enable)
    {
        appLifecycleHelper.Update -= OnUpdate;
        recorder.VoteStop(nameof(RuntimeMemoryCollector));
        if (!enable || reportsCounter >= reportsToBeSent) return;
        recorder.VoteStart(nameof(RuntimeMemoryCollector));
        appLifecycleHelper.Update += OnUpdate;
    }

    void OnUpdate(float seconds)
    {
        elapsedReportTime += seconds;
        if (elapsedReportTime < reportingIntervalInSeconds) return;
        elapsedReportTime = 0;
        // The shift divides by 1,048,576, so 157,286,400 becomes 150. It keeps the sign, so a
        // negative value stays negative and is skipped.
        if (recorder.LastValue >> 20 is >= 0 and var mebibytes)
        {
            // The number starts at 0 and also advances for skipped readings, so a gap in it marks
            // an interval without a value.
            ReportEvent(Metric.RuntimeMemory, new MetricParameters(mebibytes, new() { ["reports_counter"] = reportsCounter }));
        }

        if (++reportsCounter >= reportsToBeSent) SetEnabled(false);
    }
}

/*
 * Brings together two events that may come in either order: the load time becoming known and
 * telemetry being switched on. ReportLoadTime stores the first valid time as pending, SetEnabled
 * records the switch, and both call SendWhenPending, which sends only when both conditions hold.
 * The status moves from Undefined through Pending to Sent and does not go back.
 */
using Kestrune.Logging;

namespace Kestrune.Telemetry;

/// <summary>Reports once how long the start took. If telemetry is switched on later, it reports then.</summary>
public sealed class LoadTimeCollector(bool isFirstTime, IMetricReporter reporter, ILogger logger) : MetricCollector(reporter, logger)
{
    ReportStatus reportStatus;
    bool isEnabled;
    int reportedMillisecondsSinceStartup;

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.FirstLoadTime, Metric.SubsequentLoadTime];

    int MaxLoadTime { get; } = CollectorsConfig.LoadTime.MaxValidLoadTime;

    public void ReportLoadTime(long milliseconds)
    {
        // A rejected time leaves the status Undefined, so a later valid one is still accepted. The
        // upper limit also makes the cast to int lossless.
        if (milliseconds < 0 || milliseconds > MaxLoadTime)
        {
            Logger.Warning?.Log($"Invalid startup time: {milliseconds}ms, Skipping report...");
            return;
        }

        if (reportStatus != ReportStatus.Undefined) return;
        reportedMillisecondsSinceStartup = (int)milliseconds;
        reportStatus = ReportStatus.Pending;
        SendWhenPending();
    }

    protected override void SetEnabled(bool enable)
    {
        isEnabled = enable;
        SendWhenPending();
    }

    void SendWhenPending()
    {
        if (!isEnabled || reportStatus != ReportStatus.Pending) return;
        var metric = isFirstTime ? Metric.FirstLoadTime : Metric.SubsequentLoadTime;
        ReportTrace(metric, reportedMillisecondsSinceStartup);
        ReportEvent(metric, reportedMillisecondsSinceStartup);
        reportStatus = ReportStatus.Sent;
    }
}

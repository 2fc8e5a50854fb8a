/*
 * Samples the battery level at a fixed interval and reports the drop since the previous reading.
 * SetEnabled takes the starting level and subscribes to Update; OnUpdate adds up frame time and
 * calls TakeReading when an interval is full. The counter is not reset, so once the configured
 * number of intervals has passed, a later SetEnabled(true) leaves the collector off.
 */
using Kestrune.Logging;
using Kestrune.Telemetry.Proxy.Contracts;
using Platform;

namespace Kestrune.Telemetry;

/// <summary>Reports at intervals which part of the battery has been used since the last time.</summary>
public sealed class BatteryCollector(ITelemetryLifecycleHelper appLifecycleHelper, IMetricReporter reporter, ILogger logger)
    : MetricCollector(reporter, logger)
{
    const float UnknownBatteryLevel = -1;

    readonly int reportsToBeSent = CollectorsConfig.Battery.ReportsToBeSent;
    readonly int reportingIntervalInSeconds = CollectorsConfig.Battery.ReportingIntervalInSeconds;
    bool isEnabled;
    float lastLevel;
    int reportsCounter;
    float elapsedReportTime;

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.BatteryConsumption];

    protected override void SetEnabled(bool enable)
    {
        if (enable == isEnabled) return;
        isEnabled = enable && reportsCounter < reportsToBeSent;
        if (isEnabled)
        {
            lastLevel = Battery.Level.Value;
            appLifecycleHelper.Update += OnUpdate;
        }
        else
        {
            appLifecycleHelper.Update -= OnUpdate;
        }
    }

    void OnUpdate(float seconds)
    {
        elapsedReportTime += seconds;
        if (elapsedReportTime < reportingIntervalInSeconds) return;
        elapsedReportTime = 0;
        TakeReading();
        // Counts intervals, not sent reports, so a reading that had to be skipped uses up one of
        // them too.
        if (++reportsCounter >= reportsToBeSent) SetEnabled(false);
    }

    void TakeReading()
    {
        var level = Battery.Level.Value;
        if (Battery.Status.Value == BatteryStatus.Unknown || Math.Abs(level - UnknownBatteryLevel) < 1e-6f)
        {
            Logger.Verbose?.Log("Skip battery consumption report since info could not be retrieved");
            return;
        }

        // A level that rose through charging gives 0: from 0.40 to 0.55 is Max(0, -0.15).
        ReportEvent(Metric.BatteryConsumption, Math.Max(0, lastLevel - level));
        lastLevel = level;
    }
}

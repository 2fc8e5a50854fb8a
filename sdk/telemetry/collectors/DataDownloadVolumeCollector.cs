/*
 * Waits for a configured time during a first run, then measures the downloaded content and reports
 * its size once. SetEnabled subscribes to Update only on a first run that has not reported yet;
 * OnUpdate counts the seconds, starts Report and unsubscribes.
 */
using Engine;
using Kestrune.Logging;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Reports a while into the first run how much the game has fetched and kept.</summary>
public sealed class DataDownloadVolumeCollector(
    ITelemetryLifecycleHelper appLifecycleHelper, bool isFirstTime, IMetricReporter reporter, ILogger logger)
    : MetricCollector(reporter, logger)
{
    readonly int reportingIntervalInSeconds = CollectorsConfig.DataDownloadVolume.ReportingIntervalInSeconds;
    ReportStatus reportStatus;
    float elapsedCheckTime;

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.DataDownloadVolume];

    protected override void SetEnabled(bool enable)
    {
        // Removing the handler first keeps a repeated call from attaching it twice, which would
        // count each second double.
        appLifecycleHelper.Update -= OnUpdate;
        if (!enable || !isFirstTime || reportStatus == ReportStatus.Sent) return;
        reportStatus = ReportStatus.Pending;
        appLifecycleHelper.Update += OnUpdate;
    }

    void OnUpdate(float seconds)
    {
        elapsedCheckTime += seconds;
        if (elapsedCheckTime < reportingIntervalInSeconds) return;
        // Set before the measurement ends, so a failure is logged and not tried again.
        reportStatus = ReportStatus.Sent;
        Report().Forget();
        appLifecycleHelper.Update -= OnUpdate;
    }

    async Task Report()
    {
        // Nobody awaits this task, so an error has to be caught here to reach the log.
        try
        {
            ReportEvent(Metric.DataDownloadVolume, await InstallSizeHelper.GetDownloadedContentSizeKb());
        }
        catch (Exception error)
        {
            Logger.Error?.Log($"Failed to report downloaded data size: {error.Message}");
        }
    }
}

/*
 * Reports the install size at most once per collector, and only in a first run. SetEnabled starts
 * Report without waiting for it, so Report logs its own failures.
 */
using Engine;
using Kestrune.Logging;
using Kestrune.Telemetry.Helpers;

namespace Kestrune.Telemetry;

/// <summary>Reports in the first run how much room the program takes.</summary>
public sealed class AppInstallSizeCollector(bool isFirstTime, IMetricReporter reporter, ILogger logger) : MetricCollector(reporter, logger)
{
    ReportStatus reportStatus;

    public override IReadOnlyCollection<Metric> CollectableMetrics { get; } = [Metric.AppInstallSize];

    protected override void SetEnabled(bool enable)
    {
        if (!enable || !isFirstTime || reportStatus == ReportStatus.Sent) return;
        // Set before the measuring starts, so that being enabled again meanwhile cannot start a
        // second report; a failed one is not tried again by this instance.
        reportStatus = ReportStatus.Sent;
        Report().Forget();
    }

    async Task Report()
    {
        try
        {
            ReportEvent(Metric.AppInstallSize, await InstallSizeHelper.GetInstallSizeKb());
        }
        catch (Exception error)
        {
            Logger.Error?.Log($"Failed to report app install size: {error.Message}");
        }
    }
}

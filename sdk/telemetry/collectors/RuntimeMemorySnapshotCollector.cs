/*
 * Supplies the placement base class with the recorder's latest value, where the high watermark
 * collector supplies the highest.
 */
using Kestrune.Logging;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Reports before an ad how much memory the game uses.</summary>
public sealed class RuntimeMemorySnapshotCollector(
    ITelemetryAdsHelper adsHelper, ITelemetryRemoteConfig remoteConfig, IRecorder recorder, IMetricReporter reporter, ILogger logger)
    : PlacementMetricCollector(adsHelper, remoteConfig, recorder, reporter, logger)
{
    protected override Metric CollectedMetric => Metric.RuntimeMemorySnapshot;

    /// <summary>
    /// The shift keeps a negative value negative, and the base class then skips the report.
    /// </summary>
    protected override long GetMetricValue() => Recorder.LastValue >> 20;
}

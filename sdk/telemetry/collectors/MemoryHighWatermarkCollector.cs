using Kestrune.Logging;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Reports before an ad the most memory that the game was seen to use.</summary>
public sealed class MemoryHighWatermarkCollector(
    ITelemetryAdsHelper adsHelper, ITelemetryRemoteConfig remoteConfig, IRecorder recorder, IMetricReporter reporter, ILogger logger)
    : PlacementMetricCollector(adsHelper, remoteConfig, recorder, reporter, logger)
{
    protected override Metric CollectedMetric => Metric.MemoryHighWatermark;

    protected override long GetMetricValue() => Recorder.HighestQueriedValue >> 20;
}

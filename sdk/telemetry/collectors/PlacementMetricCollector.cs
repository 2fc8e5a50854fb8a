/*
 * Reports one memory figure each time an ad is about to be shown. A subclass names the metric and
 * reads the value from the shared recorder; this class handles the subscription, the recorder vote
 * and the filter by placement.
 */
using Kestrune.Logging;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>The base of the collectors that report a figure of memory just before an ad is shown.</summary>
public abstract class PlacementMetricCollector(
    ITelemetryAdsHelper adsHelper, ITelemetryRemoteConfig remoteConfig, IRecorder recorder, IMetricReporter reporter, ILogger logger)
    : MetricCollector(reporter, logger)
{
    public override IReadOnlyCollection<Metric> CollectableMetrics => [CollectedMetric];

    protected IRecorder Recorder { get; } = recorder;

    protected abstract Metric CollectedMetric { get; }

    /// <summary>In MiB; negative when the system did not tell.</summary>
    protected abstract long GetMetricValue();

    protected override void SetEnabled(bool enable)
    {
        // The runtime type gives each subclass a vote of its own, so that one switching off does
        // not withdraw the other's.
        Recorder.VoteStop(GetType().Name);
        adsHelper.AdWillBeShown -= OnAdWillBeShown;
        if (!enable) return;
        adsHelper.AdWillBeShown += OnAdWillBeShown;
        Recorder.VoteStart(GetType().Name);
    }

    void OnAdWillBeShown(string? placement)
    {
        if (MayReport(placement) && GetMetricValue() is >= 0 and var value)
        {
            ReportEvent(CollectedMetric, new MetricParameters(value, new() { [MetricParameters.PlacementKey] = placement }));
        }
        else
        {
            Logger.Verbose?.Log($"Skipping report of {CollectedMetric} for placement \"{placement}\"");
        }
    }

    bool MayReport(string? placement)
    {
        // With no configuration, or with both lists empty, every placement may report. Once either
        // list has an entry, only listed names pass: if only "a" is listed, "b" and null are
        // skipped.
        var placements = remoteConfig.Config?.EnabledPlacements;
        string?[] named = [.. placements?.Interstitial ?? [], .. placements?.RewardedVideo ?? []];
        return named.Length == 0 || named.Contains(placement);
    }
}

using Kestrune.Analytics;
using Kestrune.Logging;

namespace Kestrune.Telemetry;

/// <summary>Sends each metric as its own analytics event.</summary>
public sealed class AnalyticsEventReporter(IAnalytics analytics, ILogger logger) : IEventReporter
{
    readonly Dictionary<Metric, Action<MetricParameters>> metric2AnalyticEvent = new()
    {
        [Metric.FirstLoadTime] = Plain(analytics.SendFirstLoadTimeEvent),
        [Metric.SubsequentLoadTime] = Plain(analytics.SendSubsequentLoadTimeEvent),
        [Metric.FrameStability] = Plain(analytics.SendFPSStabilityEvent),
        [Metric.FrameAverage] = Plain(analytics.SendFPSAverageEvent),
        [Metric.RuntimeMemory] = Plain(analytics.SendRuntimeMemoryUseEvent),
        [Metric.ThermalState] = Plain(analytics.SendThermalStateEvent),
        [Metric.BatteryConsumption] = Plain(analytics.SendBatteryConsumptionEvent),
        [Metric.ResumeTime] = Plain(analytics.SendGameResumeTimeEvent),
        [Metric.AppInstallSize] = Plain(analytics.SendInstallStorageSizeEvent),
        [Metric.DataDownloadVolume] = Plain(analytics.SendDataDownloadVolumeEvent),
        [Metric.LowMemoryState] = Plain(analytics.SendLowMemoryStateEvent),
        [Metric.LMKsConfidence] = Plain(analytics.SendLMKsConfidenceEvent),
        [Metric.RuntimeMemorySnapshot] = WithPlacement(analytics.SendRuntimeMemoryUseSnapshotEvent),
        [Metric.MemoryHighWatermark] = WithPlacement(analytics.SendMemoryHighWatermarkEvent),
    };

    bool enabled;

    public void SetEnabled(bool enable) => enabled = enable;

    public void ReportEvent(Metric metric, string value) => ReportEvent(metric, new MetricParameters(value));

    public void ReportEvent(Metric metric, float value) => ReportEvent(metric, new MetricParameters(value));

    public void ReportEvent(Metric metric, MetricParameters parameters)
    {
        if (!enabled) return;
        if (metric2AnalyticEvent.TryGetValue(metric, out var send)) send(parameters);
        else logger.Error?.Log($"ReportEvent: {metric} not implemented");
    }

    static Action<MetricParameters> Plain(Action<string?, float> send) => report => send(report.StringValue, report.FloatValue);

    static Action<MetricParameters> WithPlacement(Action<string?, float, string?> send) =>
        report => send(report.StringValue, report.FloatValue, report.Values.GetValueOrDefault(MetricParameters.PlacementKey) as string);
}

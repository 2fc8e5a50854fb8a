/*
 * Gives collectors a common switch and a common filter. Setup keeps those of the wanted metrics
 * that the collector can measure and tells the subclass through SetEnabled whether any are left.
 * Subclasses send through the Report methods, which check the set again for each metric.
 */
using Kestrune.Logging;

namespace Kestrune.Telemetry;

/// <summary>The base of all collectors: it drops the reports of metrics that are switched off.</summary>
public abstract class MetricCollector(IMetricReporter metricReporter, ILogger logger) : IMetricCollector
{
    readonly HashSet<Metric> enabledMetrics = [];

    public abstract IReadOnlyCollection<Metric> CollectableMetrics { get; }

    protected ILogger Logger { get; } = logger;

    public void Setup(Metric[] metrics)
    {
        // The set must be complete before SetEnabled runs, because some collectors report from
        // within it and would otherwise be filtered out.
        enabledMetrics.Clear();
        foreach (var metric in metrics.Where(CollectableMetrics.Contains))
        {
            Logger.Verbose?.Log($"Enable Metric: {metric}");
            enabledMetrics.Add(metric);
        }

        SetEnabled(enabledMetrics.Count > 0);
    }

    /// <summary>Called at every change of the configuration, also when nothing changes for this collector.</summary>
    protected abstract void SetEnabled(bool enable);

    protected void ReportEvent(Metric metric, string value)
    {
        // Checked at sending time, so a collector with two metrics can have one off, and a
        // measurement that ends after a switch-off is dropped.
        if (enabledMetrics.Contains(metric)) metricReporter.ReportEvent(metric, value);
    }

    protected void ReportEvent(Metric metric, float value)
    {
        if (enabledMetrics.Contains(metric)) metricReporter.ReportEvent(metric, value);
    }

    protected void ReportEvent(Metric metric, MetricParameters parameters)
    {
        if (enabledMetrics.Contains(metric)) metricReporter.ReportEvent(metric, parameters);
    }

    protected void ReportTrace(Metric metric, int milliseconds)
    {
        if (enabledMetrics.Contains(metric)) metricReporter.ReportTrace(metric, milliseconds);
    }
}

namespace Kestrune.Telemetry;

/// <summary>Measures one thing, or a few that belong together.</summary>
public interface IMetricCollector
{
    IReadOnlyCollection<Metric> CollectableMetrics { get; }

    /// <summary>Takes its own from the metrics that are wanted, and rests when there is none.</summary>
    void Setup(Metric[] metrics);
}

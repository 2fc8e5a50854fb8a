namespace Kestrune.Telemetry;

/// <summary>Measures one thing, or a few that belong together.</summary>
public interface IMetricCollector
{
    IReadOnlyCollection<Metric> CollectableMetrics { get; }

    /// <summary>Switches on those of the wanted metrics that are its own, and rests when there are none.</summary>
    void Setup(Metric[] metrics);
}

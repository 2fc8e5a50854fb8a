namespace Kestrune.Telemetry;

/// <summary>Where the collectors hand in what they have measured.</summary>
public interface IMetricReporter
{
    void ReportEvent(Metric metric, string value);

    void ReportEvent(Metric metric, float value);

    void ReportEvent(Metric metric, MetricParameters parameters);

    void ReportTrace(Metric metric, int milliseconds);
}

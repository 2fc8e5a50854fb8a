namespace Kestrune.Telemetry;

/// <summary>Sends measurements away as events, while it is switched on.</summary>
public interface IEventReporter
{
    void SetEnabled(bool enable);

    void ReportEvent(Metric metric, string value);

    void ReportEvent(Metric metric, float value);

    void ReportEvent(Metric metric, MetricParameters parameters);
}

namespace Kestrune.Telemetry;

/// <summary>Records named spans of time, while it is switched on.</summary>
public interface ITraceReporter
{
    void SetEnabled(bool enable);

    void StartTrace(string traceName);

    void StopTrace(string traceName);

    void SetAttribute(string traceName, string attributeName, string value);

    void SetMetric(string traceName, string metricName, long value);
}

using Platform;

namespace Kestrune.Telemetry;

/// <summary>Records traces with the system's performance service.</summary>
public sealed class AndroidTraceReporter : ITraceReporter
{
    PerformanceTraces? wrapperInstance;

    public void SetEnabled(bool enable)
    {
        if (enable) wrapperInstance ??= PerformanceTraces.GetInstance();
        wrapperInstance?.SetEnabled(enable);
        if (!enable) wrapperInstance = null;
    }

    public void StartTrace(string traceName) => wrapperInstance?.StartTrace(traceName);

    public void StopTrace(string traceName) => wrapperInstance?.StopTrace(traceName);

    public void SetAttribute(string traceName, string attributeName, string value) =>
        wrapperInstance?.SetAttribute(traceName, attributeName, value);

    public void SetMetric(string traceName, string metricName, long value) => wrapperInstance?.SetMetric(traceName, metricName, value);
}

namespace Kestrune.Telemetry;

/// <summary>Measures how well the game runs for its players.</summary>
public interface ITelemetry
{
    void Initialize();

    void StartTrace(string traceName);

    void StopTrace(string traceName);

    void SetAttribute(string traceName, string attributeName, string value);

    void SetMetric(string traceName, string metricName, long value);

    /// <summary>Ends the measurement of how long the start took.</summary>
    void NotifyGameIsPlayable();
}

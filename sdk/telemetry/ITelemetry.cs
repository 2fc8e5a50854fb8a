namespace Kestrune.Telemetry;

/// <summary>Measures how well the game runs for its players.</summary>
public interface ITelemetry
{
    void Initialize();

    /// <summary>Ends the measurement of how long the start took.</summary>
    void NotifyGameIsPlayable();
}

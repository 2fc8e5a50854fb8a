namespace Kestrune.Telemetry;

/// <summary>All collectors together.</summary>
public interface ICollectorsRegistry
{
    /// <summary>Switches these metrics on, and every other one off.</summary>
    void SetupCollectors(Metric[] metrics);

    void NotifyGameIsPlayable();
}

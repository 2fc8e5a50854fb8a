namespace Kestrune.Telemetry;

/// <summary>Tells when the machine's memory runs low, and when that is over.</summary>
public interface ILowMemoryMonitor
{
    event Action? Entered;

    event Action? Exited;

    /// <summary>Takes the thresholds from the configuration; call it whenever that changes.</summary>
    void Setup();
}

namespace Kestrune.Telemetry;

/// <summary>Refreshes at intervals whatever is active, and listens to no frames while nothing is.</summary>
public interface IRefresher
{
    event Action? Refreshed;

    void Setup();
}

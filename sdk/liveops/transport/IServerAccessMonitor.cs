namespace KestRune.LiveOps;

/// <summary>Knows whether calls reach the server.</summary>
public interface IServerAccessMonitor
{
    void SetServerAccessed(bool accessed);

    /// <summary>How the next call to end will go, whoever made it.</summary>
    Task<bool> CheckServerAccessAsync();

    /// <summary>How the very first call of this run went.</summary>
    Task<bool> CheckPreviousServerAccessAsync();
}

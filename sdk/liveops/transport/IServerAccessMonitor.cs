namespace KestRune.LiveOps;

/// <summary>Knows whether calls reach the server.</summary>
public interface IServerAccessMonitor
{
    void SetServerAccessed(bool accessed);

    /// <summary>Whether the next call that ends reaches the server, whoever made it.</summary>
    Task<bool> CheckServerAccessAsync();

    /// <summary>Whether the very first call of this run reached the server.</summary>
    Task<bool> CheckPreviousServerAccessAsync();
}

namespace Kestrune;

/// <summary>A part of the SDK that the game can replace by its own.</summary>
public interface ISDKModule
{
    /// <summary>Whether the SDK starts the module, or leaves that to the game.</summary>
    bool AutoInit { get; set; }

    bool Initialized { get; }

    /// <summary>All modules are there now, and none has started yet.</summary>
    void DependenciesReady()
    {
    }

    Task Init();
}

namespace Kestrune.Ads.Proxy;

/// <summary>Facts about the game and its player. Lengths are in seconds.</summary>
public interface IAppInfoProxy
{
    bool FirstStartup { get; }

    string? AppId { get; }

    string GameServerExternalId { get; }

    /// <summary>The paused time of this run, including a pause that still lasts.</summary>
    float TotalPauseTime { get; }

    bool DebugMode { get; }

    bool ProductionServerEnvironment { get; }

    int SessionCount { get; }

    DateTime InstallDate { get; }

    DateTime SessionStartTime { get; }

    /// <summary>Without the time in the background.</summary>
    float SessionLength { get; }

    float LifetimeSessionLength(bool includeBackgroundTime);
}

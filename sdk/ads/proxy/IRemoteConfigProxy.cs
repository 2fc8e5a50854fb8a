using KestRune.Analytics;

namespace Kestrune.Ads.Proxy;

/// <summary>What the server says about ads.</summary>
public interface IRemoteConfigProxy
{
    event Action? Updated;

    /// <summary>Ends when the server has answered for the first time in this run.</summary>
    Task FetchingTask { get; }

    /// <summary>Read anew each time; null when there is none, or it is invalid.</summary>
    AdsConfig? AdsConfig { get; }

    GcProEventConfig? GcProEventConfig { get; }
}

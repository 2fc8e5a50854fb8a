/*
 * Reads the ads' part of the remote configuration afresh at each access, and forwards the core's
 * update event.
 */
using KestRune;
using KestRune.Analytics;

namespace Kestrune.Ads.Proxy;

/// <summary>The two keys of the remote configuration that are about ads.</summary>
sealed class PlatformRemoteConfigProxy : IRemoteConfigProxy
{
    public event Action? Updated
    {
        add => SDKCore.RemoteConfig.Updated += value;
        remove => SDKCore.RemoteConfig.Updated -= value;
    }

    public Task FetchingTask => SDKCore.RemoteConfig.FetchingTask;

    public AdsConfig? AdsConfig => SDKCore.RemoteConfig.Get<AdsConfig>(AdsConfig.Key);

    /// <summary>
    /// The server sends a list, of which only the first entry counts; a missing or empty list gives
    /// null.
    /// </summary>
    public GcProEventConfig? GcProEventConfig => SDKCore.RemoteConfig.Get<List<GcProEventConfig>>(GcProEventConfig.Key)?.FirstOrDefault();
}

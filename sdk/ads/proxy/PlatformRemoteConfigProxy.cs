using KestRune;
using KestRune.Analytics;

namespace Kestrune.Ads.Proxy;

/// <summary>The two keys of the remote configuration that are about ads.</summary>
sealed class PlatformRemoteConfigProxy : IRemoteConfigProxy
{
    const string AdsKey = "ad_remote_config";

    // The ads' defaults allow an interstitial everywhere and load no video: a value that cannot be read must not bring them in.
    public PlatformRemoteConfigProxy() => SDKCore.RemoteConfig.KeepLastReadable<AdsConfig>(AdsKey);

    public event Action? Updated
    {
        add => SDKCore.RemoteConfig.Updated += value;
        remove => SDKCore.RemoteConfig.Updated -= value;
    }

    public Task FetchingTask => SDKCore.RemoteConfig.FetchingTask;

    public AdsConfig? AdsConfig => SDKCore.RemoteConfig.Get<AdsConfig>(AdsKey);

    public GcProEventConfig? GcProEventConfig => SDKCore.RemoteConfig.Get<List<GcProEventConfig>>(GcProEventConfig.Key)?.FirstOrDefault();
}

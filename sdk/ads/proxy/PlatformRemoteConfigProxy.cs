using KestRune;
using KestRune.Analytics;
using Newtonsoft.Json.Linq;

namespace Kestrune.Ads.Proxy;

/// <summary>The two keys of the remote configuration that are about ads.</summary>
sealed class PlatformRemoteConfigProxy : IRemoteConfigProxy
{
    const string AdsKey = "ad_remote_config";

    public event Action? Updated
    {
        add => SDKCore.RemoteConfig.Updated += value;
        remove => SDKCore.RemoteConfig.Updated -= value;
    }

    public Task FetchingTask => SDKCore.RemoteConfig.FetchingTask;

    public AdsConfig? AdsConfig => SDKCore.RemoteConfig.Get<AdsConfig>(AdsKey);

    public bool HasAdsConfig => SDKCore.RemoteConfig.Get<JToken>(AdsKey) != null;

    public GcProEventConfig? GcProEventConfig => SDKCore.RemoteConfig.Get<List<GcProEventConfig>>(GcProEventConfig.Key)?.FirstOrDefault();
}

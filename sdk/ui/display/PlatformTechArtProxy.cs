/*
 * Passes requests on to the SDK and keeps no state of its own; subscribers to its event are
 * attached directly to the remote configuration.
 */
using Kestrune.Ads;
using Kestrune.Analytics;

namespace KestRune.TechArt;

/// <summary>Gives the user interface the SDK's remote configuration.</summary>
public sealed class PlatformTechArtProxy : ITechArtProxy
{
    public event Action? RemoteConfigUpdated
    {
        add => SDK.RemoteConfig.Updated += value;
        remove => SDK.RemoteConfig.Updated -= value;
    }

    /// <summary>
    /// KRNScreen waits for this before it subscribes, so here its first density lookup already
    /// loads the overrides.
    /// </summary>
    public bool Initialized => true;

    public IAnalytics Analytics => SDK.GetModule<IAnalytics>()!;

    public IAdManager AdManager => SDK.Ads;

    public DpiOverridesConfig? GetDpiOverrides() => SDK.RemoteConfig.GetObject<DpiOverridesConfig>(DpiOverridesConfig.RemoteConfigKey);
}

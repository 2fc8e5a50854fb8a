/*
 * Forwards what the ads need to the SDK's core and keeps no data of its own. Handlers added to its
 * events are attached directly to the core's events, so they stay there until they are removed.
 * The three smaller proxies are created once with this object, but they read the core at each
 * call.
 */
using KestRune;
using KestRune.Analytics;
using Kestrune.Analytics;

namespace Kestrune.Ads.Proxy;

/// <summary>Connects the ads to the SDK's core.</summary>
public sealed class PlatformProxy : IProxy
{
    public event Action? SessionStarted
    {
        add => SDKCore.Analytics.SessionStarted += value;
        remove => SDKCore.Analytics.SessionStarted -= value;
    }

    public event Action<bool, float>? ApplicationPaused
    {
        add => SDKCore.LifecycleHelper.OnApplicationPauseEvent += value;
        remove => SDKCore.LifecycleHelper.OnApplicationPauseEvent -= value;
    }

    public IAppInfoProxy AppInfo { get; } = new PlatformAppInfoProxy();

    public IRemoteConfigProxy RemoteConfig { get; } = new PlatformRemoteConfigProxy();

    /// <summary>
    /// Looked up at each access; the "!" only quiets the compiler, so the module has to be
    /// registered before this is used.
    /// </summary>
    public IAnalytics Analytics => SDKCore.GetModule<IAnalytics>()!;

    public IIDFAProxy IDFA { get; } = new PlatformIDFAProxy();

    public void SetCrashMetadata(string key, string? value) => SDKCore.SetCrashMetadata(key, value ?? "");

    public void TrackAdRevenue(decimal revenue, string currencyCode, string mediation, string? networkName, string? adUnitId, string adType) =>
        SDKCore.RevenueTracker.TrackAdRevenue(new AdRevenueData
        {
            Revenue = revenue,
            CurrencyCode = currencyCode,
            AdProviderName = mediation,
            NetworkName = networkName,
            AdUnitId = adUnitId,
            AdFormat = adType,
        });

    public Task<string?> DownloadFile(string url) => FileDownloader.Instance.DownloadFile(url);

    /// <summary>
    /// Each call adds a new processor, without looking for an earlier one with the same handler.
    /// </summary>
    public void RegisterPlatformAnalyticsProcessor(AnalyticsEventHandler handler) =>
        SDKCore.Analytics.AddEventProcessor(new PlatformAnalyticsProcessor(handler));

    public void DisablePlatformGcPro() => SDKCore.AppsFlyer.DisablePlatformGcProEvent = true;
}

using Kestrune.Analytics;

namespace Kestrune.Ads.Proxy;

/// <summary>All that the ads need of the world around them.</summary>
public interface IProxy
{
    event Action? SessionStarted;

    /// <summary>Raised with true when the game is paused; with false and the seconds away when it comes back.</summary>
    event Action<bool, float>? ApplicationPaused;

    IAppInfoProxy AppInfo { get; }

    IRemoteConfigProxy RemoteConfig { get; }

    IAnalytics Analytics { get; }

    IIDFAProxy IDFA { get; }

    void SetCrashMetadata(string key, string? value);

    void TrackAdRevenue(decimal revenue, string currencyCode, string mediation, string? networkName, string? adUnitId, string adType);

    /// <summary>The path of the file; null when it could not be fetched.</summary>
    Task<string?> DownloadFile(string url);

    /// <summary>Passes the handler the events that do not go through <see cref="Analytics"/>.</summary>
    void RegisterPlatformAnalyticsProcessor(AnalyticsEventHandler handler);

    /// <summary>The ads send "GC_pro" themselves, so nobody else may.</summary>
    void DisablePlatformGcPro();
}

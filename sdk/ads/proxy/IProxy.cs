using Kestrune.Analytics;

namespace Kestrune.Ads.Proxy;

/// <summary>All that the ads need of the world around them.</summary>
public interface IProxy
{
    event Action? SessionStarted;

    /// <summary>True when the game is put aside; false when it comes back, with the seconds that it was away.</summary>
    event Action<bool, float>? ApplicationPaused;

    IAppInfoProxy AppInfo { get; }

    IRemoteConfigProxy RemoteConfig { get; }

    IAnalytics Analytics { get; }

    IIDFAProxy IDFA { get; }

    void SetCrashMetadata(string key, string? value);

    void TrackAdRevenue(decimal revenue, string currencyCode, string mediation, string? networkName, string? adUnitId, string adType);

    /// <summary>The path of the file; nothing when it could not be fetched.</summary>
    Task<string?> DownloadFile(string url);

    /// <summary>Lets the handler hear the events that do not pass through <see cref="Analytics"/>.</summary>
    void RegisterPlatformAnalyticsProcessor(AnalyticsEventHandler handler);

    /// <summary>The ads send "GC_pro" themselves, so nobody else may.</summary>
    void DisablePlatformGcPro();
}

using Kestrune.Analytics;
using Kestrune.Logging;

namespace Kestrune.Telemetry.Proxy.Contracts;

/// <summary>All that telemetry needs of the game around it.</summary>
public interface ITelemetryProxy
{
    IAnalytics Analytics { get; }

    ITelemetryAdsHelper AdsHelper { get; }

    ITelemetryLifecycleHelper LifecycleHelper { get; }

    ILogger Logger { get; }

    ITelemetryRemoteConfig RemoteConfig { get; }

    ITelemetryStartupInfoProvider StartupInfoProvider { get; }
}

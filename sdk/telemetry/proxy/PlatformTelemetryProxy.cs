/*
 * Bundles the SDK-backed implementations of telemetry's contracts. Constructing it builds the
 * helpers, which subscribe to SDK events at once, so the SDK's parts must be available before
 * then.
 */
using KestRune;
using Kestrune.Analytics;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry.Proxy.Platform;

/// <summary>Joins telemetry to the SDK.</summary>
public sealed class PlatformTelemetryProxy(IAnalytics? analytics = null) : ITelemetryProxy
{
    public ITelemetryAdsHelper AdsHelper { get; } = new PlatformTelemetryAdsHelper();

    public ITelemetryLifecycleHelper LifecycleHelper { get; } = new PlatformTelemetryLifecycleHelper();

    public ITelemetryRemoteConfig RemoteConfig { get; } = new PlatformTelemetryRemoteConfig();

    public ITelemetryStartupInfoProvider StartupInfoProvider { get; } = new TelemetryStartupInfoProvider();

    /// <summary>
    /// The module is looked up only when no analytics was passed in, and only once.
    /// </summary>
    public IAnalytics Analytics { get; } = analytics ?? SDKCore.GetModule<IAnalytics>()!;

    public Logging.ILogger Logger { get; } = LoggerHelper.Logger;
}

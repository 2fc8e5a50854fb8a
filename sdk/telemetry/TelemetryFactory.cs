using Kestrune.Analytics;
using Kestrune.Telemetry.Proxy.Contracts;
using Kestrune.Telemetry.Proxy.Platform;

namespace Kestrune.Telemetry;

/// <summary>Puts the telemetry module together.</summary>
public sealed class TelemetryFactory(ITelemetryProxy proxy)
{
    readonly ITelemetryProxy proxy = proxy ?? throw new ArgumentNullException(nameof(proxy));

    /// <param name="analytics">Where the reports go; without one, to the module of the SDK, which must have started.</param>
    public TelemetryFactory(IAnalytics? analytics = null)
        : this(new PlatformTelemetryProxy(analytics))
    {
    }

    public ITelemetry Create()
    {
        // The collectors copy their settings when they are made.
        LaunchConfigHelper.RetrieveConfig();
        var reporters = new ReportersRegistry(proxy.Analytics, proxy.Logger);
        var collectors = new CollectorsRegistry(
            proxy.LifecycleHelper, reporters, proxy.AdsHelper, proxy.RemoteConfig, proxy.StartupInfoProvider, proxy.Logger);
        return new Telemetry(proxy, reporters, collectors);
    }
}

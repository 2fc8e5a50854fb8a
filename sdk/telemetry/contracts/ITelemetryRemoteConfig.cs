namespace Kestrune.Telemetry.Proxy.Contracts;

/// <summary>Where telemetry gets its configuration.</summary>
public interface ITelemetryRemoteConfig
{
    event Action<ITelemetryConfigData?>? TelemetryConfigUpdated;

    ITelemetryConfigData? Config { get; }
}

/*
 * Fetches the telemetry section from the SDK on each read of Config and announces it whenever the
 * SDK's configuration is updated. A failed read is journalled and gives null, which subscribers
 * must expect.
 */
using Engine;
using KestRune;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry.Proxy.Platform;

/// <summary>Reads telemetry's section of the SDK's remote configuration, anew each time.</summary>
public sealed class PlatformTelemetryRemoteConfig : ITelemetryRemoteConfig
{
    /// <summary>
    /// Without subscribers the argument is not evaluated, so an update then reads no configuration.
    /// </summary>
    public PlatformTelemetryRemoteConfig() => SDK.RemoteConfig.Updated += () => TelemetryConfigUpdated?.Invoke(Config);

    public event Action<ITelemetryConfigData?>? TelemetryConfigUpdated;

    public ITelemetryConfigData? Config
    {
        get
        {
            try
            {
                return SDK.RemoteConfig.Get<TelemetryConfig>(TelemetryConfig.Key);
            }
            catch (Exception error)
            {
                RunningGame.Current.Journal.Exception(
                    new InvalidOperationException($"[RORIDU][Telemetry] TelemetryConfig Retrieval Error: {error}", error));
                return null;
            }
        }
    }
}

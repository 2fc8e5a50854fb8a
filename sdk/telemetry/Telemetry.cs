/*
 * Puts traces and metric collectors behind one decision, made from the remote configuration, the
 * device class and a random draw kept for the life of the instance. Initialize applies the present
 * configuration and then listens for updates; OnConfigUpdated decides anew each time and passes
 * the outcome to both registries. Trace calls and NotifyGameIsPlayable go through IsReady and are
 * dropped with an error log until Initialize has succeeded.
 */
using System.Runtime.CompilerServices;
using Engine;
using Kestrune.Logging;
using Kestrune.Telemetry.Helpers;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry;

/// <summary>Decides whether this run is measured, and decides it again whenever the remote configuration changes.</summary>
public sealed class Telemetry(ITelemetryProxy proxy, IReportersRegistry reportersRegistry, ICollectorsRegistry collectorsRegistry)
    : ITelemetry
{
    readonly ITelemetryRemoteConfig remoteConfig = proxy.RemoteConfig;
    readonly ILogger logger = proxy.Logger;

    // Uses its own random source, so that a seeded game deals the same cards whether it is measured or not.
    readonly float activationRateValue = new Chance(RunningGame.Current.Setup.Seed).Between(0, 1);
    readonly bool isLowEndDevice = LowEndDeviceHelper.IsThisALowEndDevice();
    bool initialized;

    public void Initialize()
    {
        if (initialized)
        {
            logger.Warning?.Log("Telemetry is already initialized.");
            return;
        }

        try
        {
            logger.Verbose?.Log("Initialize Telemetry");
            OnConfigUpdated(remoteConfig.Config);
            // Subscribing comes after the first configuration is applied: if that throws, no
            // handler is left behind, initialized stays false and Initialize can be called again.
            remoteConfig.TelemetryConfigUpdated += OnConfigUpdated;
            initialized = true;
        }
        catch (Exception error)
        {
            LoggerHelper.LogException("Initialization", error);
        }
    }

    public void StartTrace(string traceName)
    {
        if (IsReady()) reportersRegistry.GetTraceReporter().StartTrace(traceName);
    }

    public void StopTrace(string traceName)
    {
        if (IsReady()) reportersRegistry.GetTraceReporter().StopTrace(traceName);
    }

    public void SetAttribute(string traceName, string attributeName, string value)
    {
        if (IsReady()) reportersRegistry.GetTraceReporter().SetAttribute(traceName, attributeName, value);
    }

    public void SetMetric(string traceName, string metricName, long value)
    {
        if (IsReady()) reportersRegistry.GetTraceReporter().SetMetric(traceName, metricName, value);
    }

    public void NotifyGameIsPlayable()
    {
        if (IsReady()) collectorsRegistry.NotifyGameIsPlayable();
    }

    /// <summary>
    /// True means that Initialize has succeeded, not that this run is measured. The compiler fills
    /// in the caller's name, so the log reads for example Telemetry.StartTrace.
    /// </summary>
    bool IsReady([CallerMemberName] string operation = "")
    {
        if (!initialized) logger.Error?.Log($"Cannot invoke Telemetry.{operation} before Telemetry is initialized.");
        return initialized;
    }

    void OnConfigUpdated(ITelemetryConfigData? config)
    {
        var enable = ShouldEnableTelemetry(config);

        // The reporters go first: some collectors report in the moment in which they are switched on.
        reportersRegistry.SetEnabled(enable);
        // When telemetry is off, the null list becomes an empty array, so the collectors are still
        // told that no metric is wanted.
        collectorsRegistry.SetupCollectors(MetricAliases.ParseToMetrics(enable ? config?.EnabledMetrics : null));
    }

    bool ShouldEnableTelemetry(ITelemetryConfigData? config)
    {
        // A missing configuration counts as switched off.
        if (config is not { Enabled: true }) return false;
        if (isLowEndDevice && !config.LowEndDevicesEnabled)
        {
            logger.Verbose?.Log("Telemetry Initialization discarded due to LowEndDevice rules");
            return false;
        }

        // With a draw of 0.3, a rate of 0.25 keeps the run out and 0.5 lets it in; an equal rate
        // also lets it in. Since the draw is kept, only a changed rate can change this answer.
        if (activationRateValue > config.ActivationRate)
        {
            logger.Verbose?.Log($"Telemetry Initialization discarded due to activation rate of {config.ActivationRate}");
            return false;
        }

        return true;
    }
}

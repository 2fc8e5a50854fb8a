namespace Kestrune.Telemetry.Proxy.Contracts;

/// <summary>What telemetry may know of the start.</summary>
public interface ITelemetryStartupInfoProvider
{
    bool FirstStartup { get; }

    /// <summary>In milliseconds.</summary>
    long GetTimeFromStartup();
}

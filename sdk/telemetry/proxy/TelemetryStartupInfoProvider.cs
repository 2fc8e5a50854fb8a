using KestRune;
using Kestrune.Telemetry.Proxy.Contracts;

namespace Kestrune.Telemetry.Proxy.Platform;

/// <summary>What the SDK knows of the start.</summary>
public sealed class TelemetryStartupInfoProvider : ITelemetryStartupInfoProvider
{
    public bool FirstStartup => SDK.Stats.FirstStartup;

    public long GetTimeFromStartup() => StartupTime.GetTimeFromStartup();
}

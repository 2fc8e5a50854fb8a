/*
 * Holds the limits that LowMemoryMonitor compares with free mebibytes; a key missing from the JSON
 * leaves its default of 50 or 150.
 */
using Kestrune.Telemetry.Proxy.Contracts;
using Newtonsoft.Json;

namespace Kestrune.Telemetry.Proxy.Platform;

/// <inheritdoc/>
public sealed class LowMemoryConfig : ILowMemoryConfig
{
    [JsonProperty("entered_threshold_in_mb")]
    public float EnteredThresholdInMB { get; set; } = 50;

    [JsonProperty("exited_threshold_in_mb")]
    public float ExitedThresholdInMB { get; set; } = 150;
}

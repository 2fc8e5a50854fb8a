/*
 * Maps the JSON of the telemetry section to the contract that telemetry reads. Missing keys keep
 * the defaults: measuring is off, but the activation rate is 1.
 */
using Kestrune.Telemetry.Proxy.Contracts;
using Newtonsoft.Json;

namespace Kestrune.Telemetry.Proxy.Platform;

/// <summary>Telemetry's section of the remote configuration.</summary>
public sealed class TelemetryConfig : ITelemetryConfigData
{
    public const string Key = "telemetry";

    [JsonProperty("enabled")]
    public bool Enabled { get; set; }

    [JsonProperty("low_end_devices_enabled")]
    public bool LowEndDevicesEnabled { get; set; }

    [JsonProperty("activation_rate")]
    public float ActivationRate { get; set; } = 1;

    [JsonProperty("enabled_metrics")]
    public string?[]? EnabledMetrics { get; set; }

    /// <summary>
    /// A missing key keeps this empty object, while an explicit null in the JSON replaces it with
    /// null.
    /// </summary>
    [JsonProperty("enabled_placements")]
    public PlacementConfig? EnabledPlacements { get; set; } = new();

    [JsonProperty("low_memory")]
    public LowMemoryConfig? LowMemory { get; set; } = new();

    /// <summary>
    /// The JSON reader needs a class it can create, the contract promises an interface, so the
    /// property exists under both types.
    /// </summary>
    IPlacementConfig? ITelemetryConfigData.EnabledPlacements => EnabledPlacements;

    ILowMemoryConfig? ITelemetryConfigData.LowMemory => LowMemory;
}

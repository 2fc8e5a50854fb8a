namespace Kestrune.Telemetry.Proxy.Contracts;

/// <summary>Who is measured, and what.</summary>
public interface ITelemetryConfigData
{
    bool Enabled { get; }

    bool LowEndDevicesEnabled { get; }

    /// <summary>The share of all runs that are measured, from 0 to 1.</summary>
    float ActivationRate { get; }

    /// <summary>Names that <see cref="MetricAliases"/> knows.</summary>
    string?[]? EnabledMetrics { get; }

    IPlacementConfig? EnabledPlacements { get; }

    ILowMemoryConfig? LowMemory { get; }
}

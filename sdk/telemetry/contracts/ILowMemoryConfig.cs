namespace Kestrune.Telemetry.Proxy.Contracts;

/// <summary>Memory is low from when less than the first amount is free until more than the second is.</summary>
public interface ILowMemoryConfig
{
    float EnteredThresholdInMB { get; }

    float ExitedThresholdInMB { get; }
}

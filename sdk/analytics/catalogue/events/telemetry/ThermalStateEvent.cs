using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How hot the device is.</summary>
[KestruneAnalyticsEvent(EventNames.ThermalStateEvent)]
public sealed record ThermalStateEvent(string? value_string, float value_float);

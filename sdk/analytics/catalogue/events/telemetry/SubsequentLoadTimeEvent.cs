using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How long a later start took.</summary>
[KestruneAnalyticsEvent(EventNames.SubsequentLoadTimeEvent)]
public sealed record SubsequentLoadTimeEvent(string? value_string, float value_float);

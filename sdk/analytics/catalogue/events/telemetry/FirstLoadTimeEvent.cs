using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How long the very first start took.</summary>
[KestruneAnalyticsEvent(EventNames.FirstLoadTimeEvent)]
public sealed record FirstLoadTimeEvent(string? value_string, float value_float);

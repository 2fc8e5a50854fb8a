using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>The system is short of memory.</summary>
[KestruneAnalyticsEvent(EventNames.LowMemoryStateEvent)]
public sealed record LowMemoryStateEvent(string? value_string, float value_float);

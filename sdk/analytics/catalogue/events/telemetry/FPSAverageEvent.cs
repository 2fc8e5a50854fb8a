using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How many frames the game draws in a second.</summary>
[KestruneAnalyticsEvent(EventNames.FPSAverageEvent)]
public sealed record FPSAverageEvent(string? value_string, float value_float);

using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How evenly the frames come.</summary>
[KestruneAnalyticsEvent(EventNames.FPSStabilityEvent)]
public sealed record FPSStabilityEvent(string? value_string, float value_float);

using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How likely it is that the system ended the last run for want of memory.</summary>
[KestruneAnalyticsEvent(EventNames.LMKsConfidenceEvent)]
public sealed record LMKsConfidenceEvent(string? value_string, float value_float);

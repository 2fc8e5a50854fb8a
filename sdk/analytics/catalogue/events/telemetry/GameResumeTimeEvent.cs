using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How long the game took to come back after a pause.</summary>
[KestruneAnalyticsEvent(EventNames.GameResumeTimeEvent)]
public sealed record GameResumeTimeEvent(string? value_string, float value_float);

using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How much memory the game uses while it is played.</summary>
[KestruneAnalyticsEvent(EventNames.RuntimeMemoryUseEvent)]
public sealed record RuntimeMemoryUseEvent(string? value_string, float value_float);

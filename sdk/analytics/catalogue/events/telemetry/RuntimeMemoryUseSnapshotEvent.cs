using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How much memory the game uses at one place.</summary>
[KestruneAnalyticsEvent(EventNames.RuntimeMemoryUseSnapshotEvent)]
public sealed record RuntimeMemoryUseSnapshotEvent(string? value_string, float value_float, string? placement);

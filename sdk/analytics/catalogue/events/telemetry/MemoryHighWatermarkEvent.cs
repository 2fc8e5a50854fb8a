using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>The most memory that the game has used.</summary>
[KestruneAnalyticsEvent(EventNames.MemoryHighWatermarkEvent)]
public sealed record MemoryHighWatermarkEvent(string? value_string, float value_float, string? placement);

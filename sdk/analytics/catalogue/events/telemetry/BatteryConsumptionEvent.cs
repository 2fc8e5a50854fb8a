using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How fast the game drains the battery.</summary>
[KestruneAnalyticsEvent(EventNames.BatteryConsumptionEvent)]
public sealed record BatteryConsumptionEvent(string? value_string, float value_float);

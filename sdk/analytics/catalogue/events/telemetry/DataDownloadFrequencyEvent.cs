using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How often the game downloads something.</summary>
[KestruneAnalyticsEvent(EventNames.DataDownloadFrequencyEvent)]
public sealed record DataDownloadFrequencyEvent(string? value_string, float value_float);

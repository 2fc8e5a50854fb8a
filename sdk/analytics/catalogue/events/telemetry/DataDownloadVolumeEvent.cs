using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How much the game downloads.</summary>
[KestruneAnalyticsEvent(EventNames.DataDownloadVolumeEvent)]
public sealed record DataDownloadVolumeEvent(string? value_string, float value_float);

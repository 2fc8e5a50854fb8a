using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How much had to be downloaded to install the game.</summary>
[KestruneAnalyticsEvent(EventNames.InstallDownloadSizeEvent)]
public sealed record InstallDownloadSizeEvent(string? value_string, float value_float);

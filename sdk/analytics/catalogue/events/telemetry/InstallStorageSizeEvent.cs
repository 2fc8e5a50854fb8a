using Kestrune.Analytics;

namespace Kestrune.Telemetry;

/// <summary>How much room the installed game takes.</summary>
[KestruneAnalyticsEvent(EventNames.InstallStorageSizeEvent)]
public sealed record InstallStorageSizeEvent(string? value_string, float value_float);

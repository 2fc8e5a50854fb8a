using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player put a round aside.</summary>
[KestruneAnalyticsEvent(EventNames.GameSuspendEvent, EventCategories.CoreEvent)]
public sealed record GameSuspendEvent;

using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player took up a round that was put aside.</summary>
[KestruneAnalyticsEvent(EventNames.GameResumeEvent, EventCategories.CoreEvent)]
public sealed record GameResumeEvent;

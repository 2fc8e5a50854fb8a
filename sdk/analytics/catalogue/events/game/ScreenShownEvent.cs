using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>A screen came into view.</summary>
[KestruneAnalyticsEvent(EventNames.ScreenShownEvent, EventCategories.CoreEvent)]
public sealed record ScreenShownEvent(string? source, string? screen_name);

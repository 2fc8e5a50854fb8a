using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player used a control of a screen.</summary>
[KestruneAnalyticsEvent(EventNames.ScreenInteractionEvent, EventCategories.CoreEvent)]
public sealed record ScreenInteractionEvent(string? source, string? screen_name, string? screen_element);

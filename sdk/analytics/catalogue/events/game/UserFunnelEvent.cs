using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player took a step of a guided sequence.</summary>
[KestruneAnalyticsEvent(EventNames.UserFunnelEvent, EventCategories.CoreEvent)]
public sealed record UserFunnelEvent(string? source, string? funnel_type, string? funnel_detail);

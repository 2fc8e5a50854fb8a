using Kestrune.Analytics;

namespace Kestrune.Deeplinks.Analytics;

/// <summary>The player opened one of the game's own addresses.</summary>
[KestruneAnalyticsEvent(EventNames.DeepLinkOpenedEvent)]
public sealed record DeepLinkOpenedEvent(string? details, string? screen_name);

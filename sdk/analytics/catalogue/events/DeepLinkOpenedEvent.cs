using Kestrune.Analytics;

namespace Kestrune.Deeplinks.Analytics;

/// <summary>The player opened a deep link.</summary>
[KestruneAnalyticsEvent(EventNames.DeepLinkOpenedEvent)]
public sealed record DeepLinkOpenedEvent(string? details, string? screen_name);

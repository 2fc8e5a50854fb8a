namespace Kestrune.Analytics;

/// <summary>The player has dealt with a notice.</summary>
[KestruneAnalyticsEvent(EventNames.NoticeHandledEvent)]
public sealed record NoticeHandledEvent(int notice_id, string? notice_type);

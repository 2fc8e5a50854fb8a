using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player gained or used something that lasts only for a while.</summary>
[KestruneAnalyticsEvent(EventNames.TemporaryItemTransactionEvent, EventCategories.CoreEvent)]
public sealed record TemporaryItemTransactionEvent(
    string? source,
    string? type,
    string? itemid,
    int value,
    int balance,
    int iap_cost,
    string? iap_transaction_id,
    string? valid_from,
    string? valid_until,
    int duration_seconds);

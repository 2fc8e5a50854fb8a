using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player gained or used a power-up.</summary>
[KestruneAnalyticsEvent(EventNames.PowerupTransactionEvent, EventCategories.CoreEvent)]
public sealed record PowerupTransactionEvent(
    string? source, string? type, string? itemid, int value, int balance, int iap_cost, string? iap_transaction_id);

using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player gained or spent some of a currency.</summary>
[KestruneAnalyticsEvent(EventNames.CurrencyTransactionEvent, EventCategories.CoreEvent)]
public sealed record CurrencyTransactionEvent(
    string? source, string? type, string? itemid, int value, int balance, int iap_cost, string? iap_transaction_id);

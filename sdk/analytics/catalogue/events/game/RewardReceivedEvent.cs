using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player was given something.</summary>
[KestruneAnalyticsEvent(EventNames.RewardReceivedEvent, EventCategories.CoreEvent)]
public sealed record RewardReceivedEvent(
    string? source, string? type, string? itemid, int value, int iap_cost, string? iap_transaction_id);

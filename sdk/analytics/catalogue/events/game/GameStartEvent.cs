using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>A round has begun.</summary>
[KestruneAnalyticsEvent(EventNames.GameStartEvent, EventCategories.CoreEvent)]
public sealed record GameStartEvent(
    string? game_type,
    string? game_subtype,
    string? level_id,
    string? level_bank_id,
    string? seed,
    int difficulty,
    string? goal_type,
    int goal_target_value);

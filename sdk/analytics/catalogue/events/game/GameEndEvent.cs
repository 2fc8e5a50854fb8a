using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>A round is over.</summary>
[KestruneAnalyticsEvent(EventNames.GameEndEvent, EventCategories.CoreEvent)]
public sealed record GameEndEvent(
    string? game_result,
    string? game_end_reason,
    float game_length,
    int move_count,
    int score,
    string? goal_type,
    int goal_target_value,
    float goal_progress,
    float goal_completion);

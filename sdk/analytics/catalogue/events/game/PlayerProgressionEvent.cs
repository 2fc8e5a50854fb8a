using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>How far the player has come after a round.</summary>
[KestruneAnalyticsEvent(EventNames.PlayerProgressionEvent, EventCategories.CoreEvent)]
public sealed record PlayerProgressionEvent(
    string? source,
    string? game_mode,
    int max_score,
    int cumulative_games_played,
    int cumulative_games_won,
    int xp_earned_this_game,
    int xp_total,
    int xp_to_level_up,
    int current_xp_level);

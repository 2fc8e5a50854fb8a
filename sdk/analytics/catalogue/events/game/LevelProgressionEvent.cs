using Kestrune.Analytics;

namespace Kestrune.AnalyticsEvents;

/// <summary>The player reached another level of a game mode.</summary>
[KestruneAnalyticsEvent(EventNames.LevelProgressionEvent, EventCategories.CoreEvent)]
public sealed record LevelProgressionEvent(
    string? source, string? game_mode, int current_level, int attempts_at_level, string? features_unlocked_name);

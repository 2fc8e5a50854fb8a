/*
 * Builds a fresh list on each call, which HapticFeedbackManager keeps and searches by exact name.
 * The names are a contract with the strings that callers pass, such as "screen_button_click" in
 * HapticFeedbackProvider: a name changed on one side only falls silent without an error. Each name
 * should occur once, since the search stops at the first match.
 */
using KestRune.HapticFeedback;

namespace Blackjack;

/// <summary>Lists the moments of the game that vibrate, each with its kind of vibration.</summary>
public static class HapticPlacementsConfigCreator
{
    public static List<HapticPlacementConfig> Create() =>
    [
        new("dc_correct_action", HapticType.ImpactLight),
        new("dc_win", HapticType.Success),
        new("dc_incorrect_action", HapticType.Failure),
        new("deck_reshuffle", HapticType.ImpactLight),
        new("hand_lose", HapticType.Failure),
        new("hand_win", HapticType.Success),
        new("hand_push", HapticType.Warning),
        new("blackjack_animation", HapticType.ImpactLight),
        new("card_flip", HapticType.ImpactLight),
        new("screen_button_click", HapticType.ImpactLight),
        new("dc_win_tick", HapticType.ImpactMedium),
        new("chips_won", HapticType.ImpactLight),
        new("chips_move", HapticType.Warning),
        new("quests_complete_bar_animation", HapticType.Success),
        new("quests_completed_animation", HapticType.Success),
        new("chips_collection_animation", HapticType.ImpactLight),
        new("level_up_animation", HapticType.ImpactLight),
        new("quests_unlocked_in_level_up", HapticType.ImpactLight),
    ];
}

using Blackjack.DailyChallenges;

namespace Blackjack;

/// <content>
/// What the game can be played with. A server's value outside of that leaves the one before in force. Switches need no line here.
/// </content>
public static partial class BlackjackConfig
{
    /// <summary>More than any chip is worth, and far from where sums of such gifts would overflow.</summary>
    public const long MostChips = 1_000_000_000_000;

    /// <summary>Call it before the server's values can arrive.</summary>
    public static void ExpectValues()
    {
        Remote.Expect<RegularGameTableConfig[]>("table_configs");
        Remote.Expect<PlayerLevelData[]>("levels", FaultOf);
        Remote.Expect("player_initial_balance", least: 1, MostChips);
        Remote.Expect("amount_of_coins_per_video", least: 0, MostChips);
        Remote.Expect("amount_of_coins_without_ads", least: 1, MostChips);
        Remote.Expect("daily_challenge_reward", least: 0, MostChips);
        Remote.Expect("timer_for_coins_without_ads", least: 0, int.MaxValue);
        Remote.Expect("denomination_credit_percentage", least: 0f, most: 1f);
        Remote.Expect("deck_yellow_card_min_range", least: 0f, most: 1f);
        Remote.Expect("deck_yellow_card_max_range", least: 0f, most: 1f);
        Remote.Expect<float>("ad_frequency");
        Remote.Expect<float>("auto_hint_time_value");
        Remote.Expect<float>("hint_tooltip_idle");
        Remote.Expect<int>("minimum_deals_between_ads");
        Remote.Expect<int>("ad_probability_logistic_function_k");
        Remote.Expect<int>("hands_between_table_surfacing");
        Remote.Expect<int>("table_surfacing_for_hands");
        Remote.Expect<int[]>("prompt_for_review_after_hands");
        Remote.Expect<int[]>("hint_tooltip_event_nums_per_user");
        Remote.Expect<int[]>("daily_challenge_deals_to_surface");
        Remote.Expect<int[]>("daily_challenge_deals_to_surface_on_first_session");
        Remote.Expect<SettingsDefaults>("settings_defaults");
        Remote.Expect<NotificationChipRewards[]>("notification_chip_rewards");
        Remote.Expect<QuestManagerConfig>("quests");
        Remote.Expect<LiveOpsAttributesConfig>("liveops_attributes");
        Remote.Expect<DailyChallengeTableConfig>("daily_challenge_config");
        Remote.Expect<DailyChallengeMap[]>(DailyChallengesData.MapKey);
        Remote.Expect<DailyChallengeDayData[]>(DailyChallengesData.DaysKey, FaultOf);
        Remote.Expect(["table_configs", "player_initial_balance"], FaultOfFirstTables);
    }

    static string? FaultOf(PlayerLevelData[] levels)
    {
        // Of two entries for a level the first counts, and nobody is below 1.
        levels = [.. levels.Where(static level => level.Level > 0).DistinctBy(static level => level.Level)];

        // Whoever reaches a level that is missing is given the reward of the highest.
        var numbers = levels.Select(static level => level.Level).Order();
        if (levels is [] || !numbers.SequenceEqual(Enumerable.Range(1, levels.Length))) return "The levels have to be numbered 1, 2, 3 and so on.";

        // Nobody passes through the highest.
        var free = levels.Where(level => level.XPPerLevel <= 0 && level.Level < levels.Length).Select(static level => level.Level).ToList();
        return free.Exists(number => free.Contains(number + 1))
            ? "Every round would bring a level where two in a row take no experience."
            : null;
    }

    static string? FaultOf(DailyChallengeDayData[] days) =>
        Array.Exists(days, static day => day.IsWhole) ? null : "No day of them is whole.";

    // Who has no other table plays at the lowest one, whatever its level.
    static string? FaultOfFirstTables() =>
        TableConfigs!.OrderBy(static table => table.UnlockLevel).Where(static (table, place) => place == 0 || table.UnlockLevel <= 1)
            .Any(static table => table.MinDenomination <= PlayerInitialBalance)
            ? null
            : "A new player could not bet at any table.";

    static bool IsGift(long chips) => chips is > 0 and <= MostChips;
}

using Blackjack.DailyChallenges;

namespace Blackjack;

/// <content>
/// What the game can be played with. A server's value outside of that leaves the one before in force. Values that are not listed only have
/// to be of the packaged value's type.
/// </content>
public static partial class BlackjackConfig
{
    /// <summary>More than any chip is worth, and far from where sums of such gifts would overflow.</summary>
    const long MostChips = 1_000_000_000_000;

    const int SecondsOfAWeek = 7 * 24 * 60 * 60;

    /// <summary>Call it before the server's values can arrive.</summary>
    public static void ExpectValues()
    {
        Remote.Expect<RegularGameTableConfig[]>("table_configs", static tables => tables.Where(IsOpenToBeginners).Any(IsAffordable));
        Remote.Expect<PlayerLevelData[]>("levels", CanBeClimbed);
        Remote.Expect<long>("player_initial_balance", IsGift);
        Remote.Expect<long>("amount_of_coins_per_video", IsGift);
        Remote.Expect<long>("amount_of_coins_without_ads", IsGift);
        Remote.Expect<int>("timer_for_coins_without_ads", static seconds => seconds is >= 0 and <= SecondsOfAWeek);
        Remote.Expect<float>("denomination_credit_percentage", IsShare);
        Remote.Expect<float>("deck_yellow_card_min_range", IsShare);
        Remote.Expect<float>("deck_yellow_card_max_range", IsShare);
        Remote.Expect<float>("ad_frequency");
        Remote.Expect<float>("auto_hint_time_value");
        Remote.Expect<float>("hint_tooltip_idle");
        Remote.Expect<int[]>("prompt_for_review_after_hands");
        Remote.Expect<int[]>("hint_tooltip_event_nums_per_user");
        Remote.Expect<SettingsDefaults>("settings_defaults");
        Remote.Expect<NotificationChipRewards[]>("notification_chip_rewards");
        Remote.Expect<QuestManagerConfig>("quests");
        Remote.Expect<LiveOpsAttributesConfig>("liveops_attributes");
        Remote.Expect<int>("minimum_deals_between_ads");
        Remote.Expect<int>("ad_probability_logistic_function_k");
        Remote.Expect<int>("hands_between_table_surfacing");
        Remote.Expect<int>("table_surfacing_for_hands");
        Remote.Expect<long>("daily_challenge_reward", static chips => chips is >= 0 and <= MostChips);
        Remote.Expect<DailyChallengeTableConfig>("daily_challenge_config");
        Remote.Expect<int[]>("daily_challenge_deals_to_surface");
        Remote.Expect<int[]>("daily_challenge_deals_to_surface_on_first_session");
        Remote.Expect<DailyChallengeMap[]>(DailyChallengesData.MapKey);
        Remote.Expect<DailyChallengeDayData[]>(DailyChallengesData.DaysKey, static days => Array.Exists(days, static day => day.IsWhole));
    }

    // Who has no other table plays at the first one, whatever its level.
    static bool IsOpenToBeginners(RegularGameTableConfig table, int place) => place == 0 || table.UnlockLevel <= 1;

    // A balance that makes no sense itself may not have been turned away yet.
    static bool IsAffordable(RegularGameTableConfig table) => table.MinDenomination <= PlayerInitialBalance || !IsGift(PlayerInitialBalance);

    // Every round would bring a level that takes no experience. The highest one needs none.
    static bool CanBeClimbed(PlayerLevelData[] levels) =>
        levels.Length > 0
        && Array.TrueForAll(levels, static level => level.Reward >= 0)
        && levels.OrderBy(static level => level.Level).SkipLast(1).All(static level => level.XPPerLevel > 0);

    static bool IsGift(long chips) => chips is > 0 and <= MostChips;

    static bool IsShare(float part) => part is >= 0 and <= 1;
}

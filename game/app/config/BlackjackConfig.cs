/*
 * Turns the keys of the remote configuration into typed properties, which the ads, tables and
 * rewards read when they need a value. Nothing is cached in this part, so two reads may differ,
 * and code that needs one consistent value should keep it in a local. ExpectValues sets the
 * accepted ranges and has to run before the server's values arrive. The methods at the end search
 * the configured arrays and settle what a missing or unknown entry means.
 */
using KestRune;

namespace Blackjack;

/// <summary>The game's typed view of the configuration. Values are looked up on each read, so later changes by the server take effect.</summary>
public static partial class BlackjackConfig
{
    public static SettingsDefaults? SettingDefaults => Remote.Get<SettingsDefaults>("settings_defaults");

    /// <summary>Rounds of a session after which a won round may ask for a review.</summary>
    public static int[]? PromptForReviewAfterHands => Remote.Get<int[]>("prompt_for_review_after_hands");

    public static bool DcRewardPopupEnabled => Remote.GetBool("daily_challenge_reward_popup_enabled");

    /// <summary>
    /// Without a configured value each read makes a new default object, so callers need no null
    /// check.
    /// </summary>
    public static QuestManagerConfig QuestManagerConfig => Remote.Get<QuestManagerConfig>("quests") ?? new();

    public static bool HapticEnabled => Remote.GetBool("haptic_enabled");

    public static long AmountOfCoinsPerVideo => Remote.GetLong("amount_of_coins_per_video");

    /// <summary>The regular tables, in configured order.</summary>
    public static RegularGameTableConfig[]? TableConfigs => Remote.Get<RegularGameTableConfig[]>("table_configs");

    public static int TimerForCoinsWithoutAds => Remote.GetInt("timer_for_coins_without_ads");

    public static long AmountOfCoinsWithoutAds => Remote.GetLong("amount_of_coins_without_ads");

    public static long PlayerInitialBalance => Remote.GetLong("player_initial_balance");

    /// <summary>
    /// Has two meanings, chosen by UseAdFreqAsImpPerHands. When that is on, the fraction is cut
    /// off: 2.9 asks after every second hand, and 0.5 becomes 0, which means no ad. Otherwise it is
    /// the number of deals at which the chance is one half.
    /// </summary>
    public static float AdFrequency => Remote.GetFloat("ad_frequency");

    public static float TimeToAutoHint => Remote.GetFloat("auto_hint_time_value");

    /// <summary>The fraction of the balance up to which chips are on offer.</summary>
    public static float ChipDenominationCreditPercentValue => Remote.GetFloat("denomination_credit_percentage");

    /// <summary>The yellow card lies between these two fractions of the shoe.</summary>
    public static float DeckYellowCardMinRange => Remote.GetFloat("deck_yellow_card_min_range");

    public static float DeckYellowCardMaxRange => Remote.GetFloat("deck_yellow_card_max_range");

    public static float HintTooltipIdle => Remote.GetFloat("hint_tooltip_idle");

    public static int[]? HintTooltipEventNums => Remote.Get<int[]>("hint_tooltip_event_nums_per_user");

    /// <summary>True for the shop, false for the screen that only adds chips.</summary>
    public static bool CatalogueOn => Remote.GetBool("catalogue_on");

    public static bool UseAdFreqAsImpPerHands => Remote.GetBool("ads_use_ad_freq_as_impression_per_hands");

    public static bool SkipAdOnBlackjack => Remote.GetBool("ads_skip_ad_on_blackjack");

    public static bool SkipAdWhenBalanceLessThenBet => Remote.GetBool("ads_skip_ad_when_balance_less_then_bet");

    public static bool SkipAdWhenUserGotLevelUp => Remote.GetBool("ads_skip_ad_when_user_got_level_up");

    /// <summary>
    /// Both the deals since the last interstitial and those since the last rewarded video must
    /// reach this.
    /// </summary>
    public static int MinimumDealsBetweenAds => Remote.GetInt("minimum_deals_between_ads");

    /// <summary>
    /// Sets how steeply the chance rises around AdFrequency. With 1 and a frequency of 5, five
    /// deals give 0.5 and seven about 0.88.
    /// </summary>
    public static int AdProbabilityLogisticFunctionK => Remote.GetInt("ad_probability_logistic_function_k");

    public static string? AdCallTiming => Remote.GetString("ad_call_timing");

    public static NotificationChipRewards[]? NotificationRewards =>
        Remote.Get<NotificationChipRewards[]>("notification_chip_rewards");

    public static int HandsBetweenTableSurfacing => Remote.GetInt("hands_between_table_surfacing");

    public static int TableSurfacingForHands => Remote.GetInt("table_surfacing_for_hands");

    public static bool NoAdsButtonOnBettingScreenEnabled => Remote.GetBool("enable_no_ads_on_betting_table");

    public static LiveOpsAttributesConfig? LiveOpsAttributes => Remote.Get<LiveOpsAttributesConfig>("liveops_attributes");

    public static bool BettingAlwaysOn => Remote.GetBool("tableau_betting_always_on");

    static RemoteConfiguration Remote => SDK.RemoteConfig;

    /// <summary>
    /// The first match counts, whatever its case; null when no table has the id or none are
    /// configured.
    /// </summary>
    public static RegularGameTableConfig? GetRegularTableConfig(string? tableId) =>
        TableConfigs?.FirstOrDefault(table => string.Equals(table.TableId, tableId, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Only this exact spelling selects the decision point; null or any other text means
    /// BeforeHand. The enum is written with its namespace because the string property of the same
    /// name hides it here.
    /// </summary>
    public static AdCallTiming GetAdCallTiming() =>
        AdCallTiming == "first_decision_point" ? Blackjack.AdCallTiming.FirstDecisionPoint : Blackjack.AdCallTiming.BeforeHand;

    /// <summary>
    /// Entries outside 1 to MostChips are passed over, so of 0 and 500 under one key the 500 is
    /// paid. Without a valid entry the result is 0.
    /// </summary>
    public static long GetChipsRewardValueByNotificationKey(string? key) =>
        NotificationRewards?.FirstOrDefault(reward => reward.Key == key && IsGift(reward.Value))?.Value ?? 0;
}

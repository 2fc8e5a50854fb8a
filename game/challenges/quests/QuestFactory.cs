/*
 * Maps the quest type named in a config to the class that plays it. AllocationIntake asks it first
 * whether a type is supported and which parameter it needs, and drops quests that fail.
 * QuestManager then has it create a quest for each config that is left, already loaded with its
 * saved progress.
 */
namespace Blackjack;

/// <summary>Knows the types of quests by their keys, spelled as the server spells them.</summary>
public sealed class QuestFactory
{
    /// <summary>
    /// These values are compared with "mission_type" and are also the end of each quest's title
    /// key. Changing one makes AllocationIntake drop the quests that carry the old spelling, even
    /// from a saved allocation.
    /// </summary>
    public const string BetCoinsGamesQuest = "bet_coins_games";
    public const string BetCoinsQuest = "bet_coins";
    public const string DealerBustQuest = "dealer_bust";
    public const string DoubleQuest = "double";
    public const string DoubleWinQuest = "double_win";
    /// <summary>
    /// The spelling is part of the key and has to stay exactly like this.
    /// </summary>
    public const string FiveCardCharlieQuest = "five_card_charilie";
    public const string GetSoftHandsQuest = "get_soft_hands";
    public const string GetStiffHandsQuest = "get_stiff_hands";
    public const string HitBlackjacksQuest = "hit_blackjack";
    public const string InsureQuest = "insure";
    public const string InsureWinQuest = "insure_win";
    public const string LevelUpQuest = "level_up";
    public const string PlayerBustQuest = "player_bust";
    public const string PushHandsQuest = "push_hands_quest";
    public const string Score21Quest = "score_21";
    public const string SplitQuest = "split";
    public const string SplitWinQuest = "split_win";
    public const string StartRoundsQuest = "start_rounds";
    public const string UseHintsQuest = "use_hints";
    public const string WinCoinsQuest = "win_coins";
    public const string WinDcQuest = "win_dc";
    public const string WinDcTodayQuest = "win_dc_today";
    public const string WinDcTriesQuest = "win_dc_tries";
    public const string WinRoundCardsQuest = "win_round_cards";
    public const string WinRoundsQuest = "win_rounds";
    public const string WinRoundsScoreQuest = "win_rounds_score";
    public const string WinRoundsStreakQuest = "win_rounds_streak";

    /// <summary>
    /// Holds functions instead of quests, because each quest carries its own config, state and
    /// listeners. A new type needs an entry here, and one in ParameterOf if it cannot do without a
    /// parameter. Keys are case-sensitive: "double" is found, "Double" is not.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Func<Quest>> supportedQuests = new Dictionary<string, Func<Quest>>
    {
        [BetCoinsGamesQuest] = static () => new BetCoinsGamesQuest(),
        [BetCoinsQuest] = static () => new BetCoinsQuest(),
        [DealerBustQuest] = static () => new DealerBustQuest(),
        [DoubleQuest] = static () => new DoubleQuest(),
        [DoubleWinQuest] = static () => new DoubleWinQuest(),
        [FiveCardCharlieQuest] = static () => new FiveCardCharlieQuest(),
        [GetSoftHandsQuest] = static () => new GetSoftHandsQuest(),
        [GetStiffHandsQuest] = static () => new GetStiffHandsQuest(),
        [HitBlackjacksQuest] = static () => new HitBlackjacksQuest(),
        [InsureQuest] = static () => new InsureQuest(),
        [InsureWinQuest] = static () => new InsureWinQuest(),
        [LevelUpQuest] = static () => new LevelUpQuest(),
        [PlayerBustQuest] = static () => new PlayerBustQuest(),
        [PushHandsQuest] = static () => new PushHandsQuest(),
        [Score21Quest] = static () => new Score21Quest(),
        [SplitQuest] = static () => new SplitQuest(),
        [SplitWinQuest] = static () => new SplitWinQuest(),
        [StartRoundsQuest] = static () => new StartRoundsQuest(),
        [UseHintsQuest] = static () => new UseHintsQuest(),
        [WinCoinsQuest] = static () => new WinCoinsQuest(),
        [WinDcQuest] = static () => new WinDcQuest(),
        [WinDcTodayQuest] = static () => new WinDcTodayQuest(),
        [WinDcTriesQuest] = static () => new WinDcTriesQuest(),
        [WinRoundCardsQuest] = static () => new WinRoundCardsQuest(),
        [WinRoundsQuest] = static () => new WinRoundsQuest(),
        [WinRoundsScoreQuest] = static () => new WinRoundsScoreQuest(),
        [WinRoundsStreakQuest] = static () => new WinRoundsStreakQuest(),
    };

    public static IEnumerable<string> Types => supportedQuests.Keys;

    /// <summary>
    /// A type that passes here is certain to be found by CreateQuest, since both read the same
    /// dictionary.
    /// </summary>
    public static bool Supports(string type) => supportedQuests.ContainsKey(type);

    /// <summary>The parameter that a type cannot do without, if there is one.</summary>
    public static string? ParameterOf(string type) => type switch
    {
        BetCoinsGamesQuest => Blackjack.BetCoinsGamesQuest.GamesParameter,
        WinRoundsScoreQuest => Blackjack.WinRoundsScoreQuest.ScoreParameter,
        _ => null,
    };

    /// <summary>The quest, with the progress that is stored for it.</summary>
    public Quest CreateQuest(QuestConfig config)
    {
        // Throws for an unknown type, so the config has to have gone through
        // AllocationIntake.Checked.
        var quest = supportedQuests[config.QuestType]();
        // Config and State are null until this call. It also marks the quest as collected if the
        // profile still holds a receipt for its reward, so the reward is not paid twice.
        quest.Initialize(config);
        return quest;
    }
}

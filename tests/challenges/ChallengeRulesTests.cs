/*
 * Checks the rules of the daily challenge: which answer wins a round, how attempts and passed days
 * are counted, which day is offered, when a video is due, and what the packaged questions must
 * satisfy. The constructor starts a headless game and hangs the profile, table configuration and
 * progress on GameHost.Current. GameOf and ManagerOf then build the object under test around that
 * same progress field, so a test can change the progress directly and see the effect in either.
 * Rounds are written as three ranks, the player's two cards and then the dealer's.
 */
using System.Reflection;
using Blackjack;
using Blackjack.DailyChallenges;
using Engine;
using KestRune;
using Kestrune.Ads;
using Tests.App;
using Xunit;

namespace Tests.Challenges;

/// <summary>
/// xUnit builds a new instance for each case, so the constructor and Dispose run around every
/// single one.
/// </summary>
public sealed class ChallengeRulesTests : IDisposable
{
    /// <summary>
    /// The clock below shows 20:00 on this day at UTC-8, which is 04:00 on 3 March by UTC. Code
    /// that took its date from UTC would be a day ahead and fail these tests.
    /// </summary>
    static readonly DateTime Today = new(2026, 3, 2);

    // The player's evening, when it is tomorrow by UTC.
    readonly HeadlessGame headless = HeadlessGame.Start(setup => setup with { StartTime = new(Today.AddHours(20), TimeSpan.FromHours(-8)) });
    /// <summary>
    /// DispatchProxy derives a class from Videos at run time, so Videos must stay unsealed and keep
    /// a parameterless constructor. Casting this field back to Videos gives access to Loaded.
    /// </summary>
    readonly IAdManager videos = DispatchProxy.Create<IAdManager, Videos>();
    readonly DailyChallengesProgress progress;

    public ChallengeRulesTests()
    {
        SceneObject.Create("Analytics", new BlackjackAnalytics());
        GameHost.Current.PlayerProfile = new() { Level = 10 };
        GameHost.Current.TableConfig = BlackjackConfig.DailyChallengeConfig.DailyChallengeTableConfig;
        progress = GameHost.Current.DailyChallengesProgress = new(GameHost.Current.Records);
    }

    public void Dispose() => headless.Dispose();

    [Theory]
    [InlineData("8 3 6", Answer.Double)]
    [InlineData("A 7 4", Answer.Double)]
    [InlineData("10 K 6", Answer.Stand)]
    [InlineData("8 8 A", Answer.Split)]
    [InlineData("2 2 2", Answer.Split)]
    [InlineData("10 6 7", Answer.Hit)]
    public void Only_the_charts_play_is_right(string cards, Answer right)
    {
        var game = GameOf(cards);
        var won = new List<Answer>();
        // Only a right answer is noted, and each possible answer is tried on a newly started game,
        // so a second accepted play would show up in the list.
        game.RoundEnded += info => won.AddRange(info.IsAnswerRight ? [info.Answer] : []);
        foreach (var answer in Enum.GetValues<Answer>())
        {
            game.StartNewGame();
            game.SubmitAnswer(answer);
        }
        Assert.Equal([right], won);
    }

    [Fact]
    public void A_lost_round_can_be_dealt_again_and_the_last_right_answer_passes_the_day()
    {
        // Two rounds: 20 against a 6, where Stand is right, and 16 against a 7, where Hit is
        // right.
        var game = GameOf("10 K 6", "10 6 7");
        var events = new EventLog();
        var ends = new List<ChallengeEndedArgs>();
        game.ChallengeEnded += ends.Add;
        // Drops whatever was logged during the setup, so that the comparison covers the rounds
        // alone.
        events.Lines.Clear();

        game.StartNewGame();
        game.SubmitAnswer(Answer.Stand);
        // Wrong for the second round, which ends the challenge. The restart then deals that round
        // again, not the first one.
        game.SubmitAnswer(Answer.Stand);
        game.RestartCurrentRound();
        game.SubmitAnswer(Answer.Hit);
        const string challenge = "challenge_id=7 challenge_date=2026-03-02T00:00:00";
        Assert.Equal(
            [
                $"daily_challenge_round_won {challenge} round_id=1 action_taken=Stand correct_action=Stand",
                $"daily_challenge_round_lost {challenge} round_id=2 action_taken=Stand correct_action=Hit",
                $"daily_challenge_round_won {challenge} round_id=2 action_taken=Hit correct_action=Hit",
                $"daily_challenge_won {challenge} previously_completed=False",
            ],
            events.Lines);

        // After a win the restart goes back to the first round, so Stand and Hit are both right
        // and win a second time. The last entry therefore has both flags set, and three ends go
        // with three attempts.
        game.RestartCurrentRound();
        game.SubmitAnswer(Answer.Stand);
        game.SubmitAnswer(Answer.Hit);
        Assert.Equal([new(false, false), new(true, false), new(true, true)], ends);
        Assert.Equal(3, progress.GetAttemptsCount(Today));
    }

    [Theory]
    [InlineData("2026-03-01T00:00:00")]
    [InlineData("2026-03-01T00:00:00+13:00")]
    [InlineData("2026-03-01T00:00:00-08:00")]
    [InlineData("2026-03-01T00:00:00Z")]
    public void A_passed_day_stays_that_day_in_any_time_zone(string stored)
    {
        // Midnight at +13:00 is 03:00 on 28 February at UTC-8, so converting the stored time would
        // move the day. The record is written by hand, and a second progress object has to read
        // it, since the field's own was created before.
        SimpleStorage.Instance.Save(DailyChallengesProgress.StorageKey, new { Days = new[] { new { Date = stored, Attempts = 2, Passed = true } } });
        var loaded = new DailyChallengesProgress(GameHost.Current.Records);
        Assert.Equal((true, 2), (loaded.IsDayPassed(new(2026, 3, 1)), loaded.GetAttemptsCount(new(2026, 3, 1))));
    }

    [Fact]
    public void A_month_counts_only_the_days_of_its_own_year()
    {
        // Both days are the first of March, a year apart: one counts for March 2026, two in the
        // total.
        foreach (var year in new[] { 2025, 2026 }) progress.AddPassedDay(new(year, 3, 1));
        Assert.Equal((1, 2), (progress.GetPassedDays(2026, 3), progress.GetPassedDaysCount()));
    }

    [Fact]
    public void The_tag_asks_for_todays_challenge_while_any_attempt_counts_as_one_of_today()
    {
        var manager = ManagerOf(BlackjackConfig.DailyChallengeConfig);
        // An attempt at yesterday's challenge, made today, raises today's number to 1 but leaves
        // the tag on. Only an attempt at today's own challenge turns it off, and a day later the
        // number is back at 0.
        progress.AddAttempt(Today.AddDays(-1));
        Assert.Equal((true, 1), (manager.DcButtonTagOnGameScreenEnabled, progress.TodayAttemptsNumber));
        progress.AddAttempt(Today);
        Assert.Equal((false, 2), (manager.DcButtonTagOnGameScreenEnabled, progress.TodayAttemptsNumber));
        headless.Game.Clock.SetNow(headless.Game.Clock.Now.AddDays(1));
        Assert.Equal((true, 0), (manager.DcButtonTagOnGameScreenEnabled, progress.TodayAttemptsNumber));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 2)]
    [InlineData(3, 0)] // The map's first day is never offered.
    public void The_latest_open_day_is_offered(int passedInARow, int daysAgo)
    {
        for (var back = 0; back < passedInARow; back++) progress.AddPassedDay(Today.AddDays(-back));
        // The map is out of order, so its first day, 27 February, has to be searched for. With two
        // days passed, 28 February is offered, two days ago. With three passed, only the first day
        // is left, and the choice falls back to today.
        var manager = ManagerOf(new() { DailyChallengesMap = [new() { dateKey = "01-03-2026" }, new() { dateKey = "27-02-2026" }] });
        Assert.Equal(Today.AddDays(-daysAgo), manager.GetTheMostRecentAvailableDay());
    }

    [Fact]
    public void Each_kind_of_attempt_has_its_own_switch_for_a_video_and_none_is_due_while_none_is_loaded()
    {
        DailyChallengeConfig[] configs =
        [
            new() { DcAdOnFirstToday = true }, new() { DcAdOnFirstPreviousDays = true },
            new() { DcAdOnSubsequentToday = true }, new() { DcAdOnSubsequentPreviousDays = true },
        ];
        DateTime[] days = [Today, Today.AddDays(-1)];
        // Each number is the index of the first configuration that asks for a video. Before any
        // attempt these are the two switches for first attempts, and once both days have one, the
        // two for later attempts.
        Assert.Equal([0, 1], days.Select(Due));
        foreach (var day in days) progress.AddAttempt(day);
        Assert.Equal([2, 3], days.Select(Due));
        ((Videos)videos).Loaded = false;
        // FindIndex gives -1 when no configuration asks for a video.
        Assert.Equal([-1, -1], days.Select(Due));

        int Due(DateTime day) => Array.FindIndex(configs, config => ManagerOf(config).DoWeNeedToShowDcAd(day));
    }

    [Fact]
    public void Without_a_map_today_is_offered_with_any_challenge_and_the_log_says_so_once()
    {
        // The first challenge has an Id but no rounds, and the data for today must come from the
        // second, whose Id is 7.
        var manager = ManagerOf(new() { DailyChallenges = [new() { Id = 1 }, ChallengeOf("2 3 4")] });
        Assert.Equal([Today, Today], [manager.GetDailyChallengesMinDate(), manager.GetTheMostRecentAvailableDay()]);
        Assert.Equal(7, manager.GetDailyChallengeData(Today).Id);
        // Three calls have gone to the manager by now, yet only one line may name the missing map.
        Assert.Single(headless.Lines, line => line.Text.Contains(DailyChallengesData.MapKey));
    }

    [Fact]
    public void The_packaged_bank_has_ten_years_of_questions_with_one_right_answer_and_repeats_none_within_two()
    {
        var config = BlackjackConfig.DailyChallengeConfig;
        var (manager, strategy, generator) = (ManagerOf(config), new BlackjackBasicStrategy(), new DailyChallengeGenerator());
        var first = manager.GetDailyChallengesMinDate();
        Assert.Equal(1, first.Day);
        // The keys must follow one another day by day without a gap for 3,800 days, a little over
        // ten years. A shorter map fails too, because the range would reach past its end.
        Assert.Equal(
            Enumerable.Range(0, 3800).Select(day => DailyChallengesData.KeyOf(first.AddDays(day))),
            config.DailyChallengesMap![..3800].Select(day => day.dateKey));
        // The rounds are compared as JSON text, so two days clash only if all their rounds match
        // in content and order.
        Assert.Distinct(Enumerable.Range(0, 730).Select(day => JSON.Serialize(manager.GetDailyChallengeData(first.AddDays(day)).Rounds)));

        foreach (var (open, pair) in config.DailyChallenges!.SelectMany(static challenge => challenge.Rounds))
        {
            var (dealer, player) = (HandOf(open), HandOf(pair));
            // The packaged rounds must pass the same check that the generator applies, and the
            // strategy must have an answer for each.
            Assert.True(generator.ValidateRound(dealer[0], player[0], player[1]));
            Assert.NotNull(strategy.GetSolution(6, dealer, player, dealerHitsOnSoft17: false, splitAllowed: true).ToAnswer());
        }
    }

    [Theory]
    [InlineData("A K 5", false)]
    [InlineData("5 6 A", false)]
    [InlineData("10 2 7", false)]
    [InlineData("A 7 2", false)]
    [InlineData("10 8 2", true)]
    public void The_generator_leaves_out_naturals_and_hands_on_which_charts_disagree(string cards, bool accepted)
    {
        var hand = HandOf(cards.Split(' '));
        // The text lists the dealer's card last, but ValidateRound takes it first.
        Assert.Equal(accepted, new DailyChallengeGenerator().ValidateRound(hand[2], hand[0], hand[1]));
    }

    static Hand HandOf(params string[] ranks)
    {
        var hand = new Hand(0);
        // All cards are clubs, since only the ranks matter here, and all lie face up.
        foreach (var rank in ranks) hand.AddCard(new(Suit.Clubs, rank.ToRank()) { IsFlippedDown = false });
        return hand;
    }

    /// <summary>Each round as the player's two cards and the dealer's.</summary>
    static DailyChallengeDayData ChallengeOf(params string[] rounds) => new()
    {
        Id = 7,
        Day = Today,
        Rounds = [.. rounds.Select(static round => round.Split(' ')).Select(static cards => new DailyChallengeRoundData(cards[2], cards[..2]))],
    };

    DailyChallengeGame GameOf(params string[] rounds) => new(ChallengeOf(rounds), new(), progress, new());

    /// <summary>
    /// Builds a new manager on each call, so a test can try several configurations on the same
    /// progress.
    /// </summary>
    DailyChallengeManager ManagerOf(DailyChallengeConfig config) => new(GameHost.Current.PlayerProfile!, progress, config, videos);

    /// <summary>An ad manager that can only be asked whether it has a video.</summary>
    public class Videos : DispatchProxy
    {
        public bool Loaded { get; set; } = true;

        /// <summary>
        /// Receives every call made through the interface. The answer is a bool, so it suits only
        /// members that return one.
        /// </summary>
        protected override object Invoke(MethodInfo? targetMethod, object?[]? args) => Loaded;
    }
}

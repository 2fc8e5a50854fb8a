/*
 * Checks what each type of quest counts, by playing rounds with known cards at a StackedTable or
 * answers in a daily challenge. Joined makes a quest whose id is its type and lets it listen to
 * the table's game. Because stored state belongs to the id, a second quest of the same type goes
 * on where the first stopped, which stands in for a new launch. The last test swaps the record
 * store to end a game between two saves.
 */
using Blackjack;
using Blackjack.DailyChallenges;
using Tests.Table;
using Xunit;

namespace Tests.Quests;

public sealed class QuestTypesTests
{
    /// <summary>Each with a stake of 100.</summary>
    static readonly (string Cards, string Moves)[] Rounds =
    [
        ("A 9 K 10", ""),                               // a natural
        ("5 6 6 10 K K", "double"),                     // a doubled 21, and the dealer busts
        ("8 9 8 9 K 4 K", "split stand hit"),           // a push on 18 and a bust
        ("8 9 8 8 K 6", "split stand stand"),           // 18 wins, 14 loses
        ("8 9 8 8 6 K 6 K", "split hit hit"),           // both bust: one result for two hands
        ("10 A 9 7", "insure stand"),                   // won although insured
        ("10 A 9 K", "insure"),                         // only the insurance wins
        ("A 10 5 8 10", "hit stand"),                   // soft, then a hard 16
        ("10 10 6 8 A", "hit stand"),                   // an ace that is never soft
        ("2 10 3 8 4 5 K", "hit hit hit"),              // five cards, bust
        ("5 10 6 6 K 5", "hit"),                        // 21 that pushes
        ("5 10 4 9 2", "double"),                       // a double that loses
        ("2 10 3 8 5 K", "hit hit stand"),              // four cards win
    ];

    /// <summary>
    /// The nth number is the total after the nth round. In player_bust, the third round adds one
    /// hand, the fifth both split hands and the tenth one, which gives 1, 3 and 4. The five cards
    /// of the tenth round count for five_card_charilie although they bust, but not for
    /// win_round_cards, which stays at 3 until four cards win. A double or an insurance adds
    /// nothing to bet_coins.
    /// </summary>
    [Theory]
    [InlineData("bet_coins", "100 200 300 400 500 600 700 800 900 1000 1100 1200 1300")]
    [InlineData("bet_coins_games", "100 200 200 200 200 200 200 200 200 200 200 200 200")]
    [InlineData("dealer_bust", "0 1 1 1 1 1 1 1 1 1 1 1 1")]
    [InlineData("double", "0 1 1 1 1 1 1 1 1 1 1 2 2")]
    [InlineData("double_win", "0 1 1 1 1 1 1 1 1 1 1 1 1")]
    [InlineData("five_card_charilie", "0 0 0 0 0 0 0 0 0 1 1 1 1")]
    [InlineData("get_soft_hands", "1 1 1 1 1 1 1 2 2 2 2 2 2")]
    [InlineData("get_stiff_hands", "0 0 0 1 1 1 1 2 2 2 2 2 2")]
    [InlineData("hit_blackjack", "1 1 1 1 1 1 1 1 1 1 1 1 1")]
    [InlineData("insure", "0 0 0 0 0 1 2 2 2 2 2 2 2")]
    [InlineData("insure_win", "0 0 0 0 0 1 1 1 1 1 1 1 1")]
    [InlineData("level_up", "0 0 1 1 1 1 1 1 1 1 1 1 1")]
    [InlineData("player_bust", "0 0 1 1 3 3 3 3 3 4 4 4 4")]
    [InlineData("push_hands_quest", "0 0 1 1 1 1 1 1 1 1 2 2 2")]
    [InlineData("score_21", "0 1 1 1 1 1 1 1 1 1 1 1 1")]
    [InlineData("split", "0 0 1 2 3 3 3 3 3 3 3 3 3")]
    [InlineData("split_win", "0 0 0 1 1 1 1 1 1 1 1 1 1")]
    [InlineData("start_rounds", "1 2 3 4 5 6 7 8 9 10 11 12 13")]
    [InlineData("win_coins", "150 350 350 450 450 550 550 550 550 550 550 550 650")]
    [InlineData("win_round_cards", "2 3 3 3 3 3 3 3 3 3 3 3 4")]
    [InlineData("win_rounds", "1 2 2 3 3 4 4 4 4 4 4 4 5")]
    [InlineData("win_rounds_score", "1 2 2 2 2 2 2 2 2 2 2 2 2")]
    [InlineData("win_rounds_streak", "1 2 0 1 0 1 0 0 0 0 0 0 1")]
    public void Each_type_counts_its_own_across_launches_and_completes_and_pays_once(string type, string progress)
    {
        using var table = new StackedTable(credit: 100_000);
        var seen = new List<int>();
        foreach (var (cards, moves) in Rounds)
        {
            // A new object for each round has to find the count in the stored state. The target is
            // out of reach, so nothing completes in this part.
            var loaded = Joined(table, type, target: 10_000);
            table.Play(cards, moves);
            loaded.OnQuestEnded();
            seen.Add(loaded.State.CurrentValue);
        }

        Assert.Equal(progress, string.Join(' ', seen));

        // Closes the long count under this id before a quest with a reachable target takes it
        // over.
        Joined(table, type, target: 10_000).EndQuest();
        // Without the way back to a low level, level_up might have nothing left to count.
        table.Profile.SetDebugLevel(1);
        // The highest value and not the last, since a streak falls back: it reaches 2 but ends at
        // 1.
        var quest = Joined(table, type, target: seen.Max());
        var told = new List<string>();
        quest.Complete += _ => told.Add("complete");
        quest.Progressed += (_, _) => told.Add("progressed");
        foreach (var (cards, moves) in Rounds.Concat(Rounds)) table.Play(cards, moves);
        // After the leading progress there may be one completion and nothing else, although the
        // rounds are played twice and go on past the target.
        Assert.Equal(["complete"], told.SkipWhile(word => word == "progressed"));
        Assert.Equal(quest.Target, quest.State.CurrentValue);

        var before = table.Profile.Credit;
        quest.CollectRewards();
        // A second object with the same id finds the reward already collected and must add
        // nothing.
        Missions.Create(type, quest.Target).CollectRewards();
        Assert.Equal(before + Missions.Prize, table.Profile.Credit);
        Assert.Empty(table.Lines);
    }

    /// <summary>
    /// The parameter of bet_coins_games is 3 games. After 100, 100 and 50 the sum of 250 misses
    /// 300, so the oldest game drops out and 150 remains; the next 150 makes 300. In the other rows
    /// the sums go beyond an int and must stop at the target instead of wrapping round.
    /// </summary>
    [Theory]
    [InlineData("bet_coins_games", 300, new long[] { 100, 100, 50, 150 }, "100 200 150 300")]
    [InlineData("bet_coins_games", int.MaxValue, new long[] { 2_000_000_000, 2_000_000_000 }, "2000000000 2147483647")]
    [InlineData("bet_coins", 1000, new long[] { 5, 3_000_000_000 }, "5 1000")]
    [InlineData("win_coins", 1000, new long[] { 5, 3_000_000_000 }, "5 1000")]
    public void Stakes_add_up_however_large_they_are(string type, int target, long[] stakes, string progress)
    {
        using var table = new StackedTable(credit: 10_000_000_000);
        var quest = Joined(table, type, target);
        Assert.Equal(progress, string.Join(' ', stakes.Select(stake =>
        {
            // 20 against 18 wins as much as was staked, so the same stakes serve for win_coins.
            table.Play("10 9 10 9", "stand", stake);
            return quest.State.CurrentValue;
        })));
        Assert.True(quest.State.ReportedAsComplete);
    }

    [Fact]
    public void One_hint_counts_for_each_decision_and_none_that_nobody_asked_for()
    {
        using var table = new StackedTable();
        var quest = Joined(table, "use_hints", target: 9);
        table.Play("2 10 3 8 4 5");
        // A hint that the game gives by itself leaves the count at zero. Two after the first hit
        // count once and one after the second hit once more, so four calls make 2.
        table.Game.OnHintUsed(auto: true);
        table.Move("hit");
        table.Game.OnHintUsed(auto: false);
        table.Game.OnHintUsed(auto: false);
        table.Move("hit");
        table.Game.OnHintUsed(auto: false);
        Assert.Equal(2, quest.State.CurrentValue);
    }

    [Fact]
    public void Only_the_first_win_of_a_day_counts_for_the_challenge_quests()
    {
        using var game = Missions.GameWith(Missions.Of("win_dc", 9), Missions.Of("win_dc_today", 1), Missions.Of("win_dc_tries", 2));

        // The values stand in the order of the quests above. Yesterday's win raises only win_dc,
        // and winning the same day again changes nothing. Today's wrong answer leaves the values
        // as they are until the right one follows in another game.
        Assert.Equal("1 0 0", After(daysAgo: 1, Answer.Hit, Answer.Hit, Answer.Stand));
        Assert.Equal("1 0 0", After(daysAgo: 1, Answer.Stand));
        Assert.Equal("1 0 0", After(daysAgo: 0, Answer.Hit));
        Assert.Equal("2 1 2", After(daysAgo: 0, Answer.Stand));

        static string After(int daysAgo, params Answer[] attempts)
        {
            var app = BlackjackApplication.Instance;
            // The player has 19 against a 6, so Stand is the right answer.
            var day = new DailyChallengeDayData { Day = DailyChallengeManager.Today.AddDays(-daysAgo), Rounds = [new("6", ["K", "9"])] };
            // Each call makes a new game but hands it the app's own progress, which is how an
            // earlier win or attempt of that day is known.
            var challenge = new DailyChallengeGame(
                day, app.BasicStrategy, app.DailyChallengeManager.DailyChallengesProgress, BlackjackApplication.GameSettings);
            Missions.Manager.OnDailyChallengeGameStarted(challenge);
            foreach (var answer in attempts)
            {
                challenge.StartNewGame();
                challenge.SubmitAnswer(answer);
            }

            return string.Join(' ', Missions.Manager.Quests.Select(quest => quest.State.CurrentValue));
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_game_that_ends_while_it_pays_has_paid_once_in_the_end(int savesThatGetThrough)
    {
        using var table = new StackedTable(credit: 1000);
        var quest = Missions.Create("split", 1);
        // Completed while the real store is in place, so the cases differ only in how much of the
        // payment is saved.
        quest.CompleteQuest();
        var disk = GameHost.Current.Records;
        GameHost.Current.Records = new DyingStore(disk, savesThatGetThrough);
        quest.CollectRewards();

        GameHost.Current.Records = disk;
        // A fresh profile reads what reached the disk. If the payment did, the second collection
        // adds nothing; if not, it pays now. Either way 1000 becomes 1150.
        GameHost.Current.PlayerProfile = new PlayerProfile();
        Missions.Create("split", 1).CollectRewards();
        Assert.Equal(1000 + Missions.Prize, Missions.Profile.Credit);
    }

    static Quest Joined(StackedTable table, string type, int target)
    {
        var quest = Missions.Create(type, target);
        quest.RegisterRegularGame(table.Game);
        return quest;
    }

    /// <summary>
    /// Drops the saves after the given number without an error, as if the game had died there.
    /// Loads still go to the real store, so they do not see a dropped save.
    /// </summary>
    sealed class DyingStore(IRecordStore disk, int saves) : IRecordStore
    {
        public T? Load<T>(string key)
            where T : class => disk.Load<T>(key);

        public void Save<T>(string key, T record)
            where T : class
        {
            // The count falls with each call: with 1, the first save goes through and the second
            // does not.
            if (saves-- > 0) disk.Save(key, record);
        }

        public void Delete(string key) => disk.Delete(key);

        public bool IsSaved(string key) => disk.IsSaved(key);
    }
}

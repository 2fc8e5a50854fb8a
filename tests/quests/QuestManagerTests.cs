/*
 * Checks which quests a player has, what they count and what they pay while days pass, launches
 * end and servers answer oddly. A test prepares a game, with the own server's quests or with those
 * given to GameWith, then moves time with Skip or KillAndRestart and hands over other files with
 * Offer. Skip only sets the clock and runs a frame, so Run follows where an answer has to arrive.
 * Manager and Profile are looked up at each use and so belong to the present launch; what is
 * compared across a restart is copied beforehand.
 */
using Backend;
using Blackjack;
using Engine;
using KestRune;
using Tests.App;
using Tests.Screens;
using Xunit;
using static Tests.Quests.Missions;

namespace Tests.Quests;

public sealed class QuestManagerTests
{
    /// <summary>
    /// Keeps the order of the manager's list, so equal strings mean the same quests in the same
    /// places, and an empty string means that there are none.
    /// </summary>
    static string Uuids => string.Join(' ', Manager.Quests.Select(quest => quest.Config.Uuid));

    /// <summary>
    /// Builds a new array at each call, so values taken before a jump in time do not change with
    /// the quests.
    /// </summary>
    static int[] Progress => [.. Manager.Quests.Select(quest => quest.State.CurrentValue)];

    [Fact]
    public void The_own_server_has_quests_for_whoever_reaches_their_level_and_others_the_next_day()
    {
        using var game = new PlayedGame();
        Profile.SetDebugLevel(Manager.UnlockLevel - 1);
        game.Run(seconds: 0.1);
        Assert.Equal((true, false, ""), (Manager.Visible, Manager.Unlocked, Uuids));

        // No frame runs between this gain and the checks, so the quests have to be there as soon
        // as the level is reached.
        Profile.EarnXp(long.MaxValue);
        var today = Uuids;
        Assert.Equal([1, 1, 2, 2, 3], Manager.Quests.Select(quest => quest.Config.Tier));
        Assert.True(Manager.ShouldShowUnlockAnimation);
        Manager.Quests[0].IncrementQuestProgress(1);

        // One hour stays within the day and keeps ids and progress; the four hours after it cross
        // midnight, and then none of the five ids may be among the earlier ones.
        game.KillAndRestart(after: TimeSpan.FromHours(1));
        Assert.Equal((today, 1), (Uuids, Manager.Quests[0].State.CurrentValue));
        game.KillAndRestart(after: TimeSpan.FromHours(4));
        Assert.Equal(5, Manager.Quests.Count(quest => !today.Contains(quest.Config.Uuid, StringComparison.Ordinal)));
    }

    [Fact]
    public void The_quests_of_a_day_begin_with_the_players_own_midnight()
    {
        // 05:00 at nine hours ahead is 20:00 UTC on 1 March, so a day counted in UTC would not be
        // the player's 2 March.
        using var game = new PlayedGame(prepare: static game => game.Headless.Game.Clock.SetNow(new(2026, 3, 2, 5, 0, 0, TimeSpan.FromHours(9))));
        Profile.SetDebugLevel(Manager.UnlockLevel);
        game.Run(seconds: 0.1);
        Assert.Equal(5, Manager.Quests.Count);
    }

    [Fact]
    public void Quests_stay_open_for_who_left_before_their_unlocking_was_celebrated()
    {
        using var game = new PlayedGame();
        Profile.SetDebugLevel(Manager.UnlockLevel - 1);
        Profile.EarnXp(long.MaxValue);
        // The kill follows the gain at once, before a frame could show the celebration.
        game.KillAndRestart();
        game.Headless.Play("tap Quests\nwait 1\ntap Close\nwait 1");
        Assert.True(game.Headless.Game.Scenes.FindFirst<UITopBar>()!.QuestsButton.Active);
    }

    [Fact]
    public void A_month_brings_every_type_and_each_has_its_title()
    {
        using var game = HeadlessGame.Start();
        var server = new LocalServer();
        // Thirty days from 28 December reach 26 January, so the turn of the year is covered too.
        var missions = Enumerable.Range(0, 30)
            .SelectMany(day => JSON.Deserialize<QuestAllocation>(server.Quests.AllocationOf(new DateOnly(2026, 12, 28).AddDays(day)))!.QuestConfigs)
            .ToArray();

        // Distinct is applied to the missions only, so a type listed twice in the factory fails
        // here, as does one that no day brings.
        Assert.Equal(QuestFactory.Types.Order(), missions.Select(mission => mission.QuestType).Distinct().Order());
        Assert.Distinct(missions.Select(mission => mission.Uuid));
        Assert.All(missions, mission =>
        {
            Assert.NotNull(game.Game.Translations.Find("text/quests/" + mission.QuestType));
            // A type without a parameter passes at once; one with a parameter needs a number above
            // zero.
            Assert.True(QuestFactory.ParameterOf(mission.QuestType) is not { } name || mission.Parameter(name) > 0);
        });
    }

    [Fact]
    public void Each_days_file_takes_the_place_of_the_one_before()
    {
        using var game = GameWith(Of("split", 1));
        // Counted with one quest file downloaded. Two more follow, with a restart in between, so
        // the last one has to replace a file that an earlier launch left.
        var files = Directory.GetFiles(FileDownloader.Instance.DownloadPath).Length;
        game.Offer(Allocation(0, 7200, Of("double", 1)));
        game.KillAndRestart();
        game.Offer(Allocation(0, 9000, Of("insure", 1)));
        Assert.Equal(files, Directory.GetFiles(FileDownloader.Instance.DownloadPath).Length);
    }

    [Fact]
    public void Quests_that_end_in_the_middle_of_a_round_pay_and_the_next_ones_count_its_result()
    {
        using var game = GameWith(Of("start_rounds", 1), Of("win_rounds", 1, "old"), Of("bet_coins_games", 999));
        var events = new EventLog();
        // Allocation counts from now, so this turns the end of the running quests back into
        // seconds and gives the next file exactly the same end. Such a file is not kept as the new
        // allocation, while the later one of 7200 seconds is.
        var sameEnd = (int)(Manager.EndDate.ToUnixTimeSeconds() - game.Headless.Game.Clock.Now.ToUnixTimeSeconds());
        game.Offer(Allocation(0, sameEnd, Of("split", 1)));
        Assert.Null(Manager.NewQuestAllocation);
        game.Offer(Allocation(0, 7200, Of("win_rounds", 2, "new")));

        var credit = Profile.Credit;
        // The player gets King and Queen, 20, against the dealer's two nines, 18, so standing
        // wins.
        RegularGameMode.Instance!.Game.ModifyDeckWithDebugCards([Rank.King, Rank.Nine, Rank.Queen, Rank.Nine]);
        RegularGameMode.Instance.Game.SetMercyDebugMode(MercyMechanic.DebugMode.ForceDisable);
        game.Headless.Play("tap Chip_25\nwait 1\ntap Deal\nwait 5");
        // The old quests last 3600 seconds, so they end here with the bet placed and the result
        // open. The win then counts for "new" and no longer for "old".
        game.Skip(TimeSpan.FromHours(1));
        game.Headless.Play("wait 1\ntap Stand\nwait 8");

        // The stake comes back with a win of 25, and start_rounds pays 150. The credit was read
        // before the bet.
        Assert.Equal(credit + Prize + 25, Profile.Credit);
        Assert.Equal($"{Profile.Credit:N0}", game.Headless.Game.Canvases.TextOf("Credits"));
        // The prize is booked while the stake lies on the table, hence a balance of credit - 25 +
        // 150. The log was opened after the first quests arrived, so only "new" is announced in
        // it. The cut at game_round_id drops an ending that is not compared.
        Assert.Equal(
            [
                "Quest_Complete quest_id start_rounds quest_name=start_rounds reward_type=coins reward_amount=150 objective=1",
                $"Currency_Transaction quests amount 150 type=quests subtype=quest_complete balance={credit - 25 + Prize}",
                "Quest_New quest_id new quest_name=win_rounds reward_type=coins reward_amount=150 objective=2",
                "Objective_Progress quest_id new objective=2 progress=1",
            ],
            events.Lines.Where(line => line.Contains("quest_", StringComparison.Ordinal)).Select(line => line.Split(" game_round_id")[0]));
        // The records of the ended quests have to be gone, and only the progress of the running
        // one remains.
        Assert.Equal(
            ["quest_new.json"],
            Directory.GetFiles(SimpleStorage.Instance.SavePath, "*_*.json").Select(Path.GetFileName).Where(IsOfOneQuest));

        // Judges by what stands before the first underscore, because other files in the folder may
        // have one in their names as well.
        static bool IsOfOneQuest(string? file) => file!.Split('_')[0] is "quest" or "history";
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_plays_past_midnight_gets_the_new_days_quests(bool unlockedBefore)
    {
        using var game = new PlayedGame();
        if (unlockedBefore) Profile.SetDebugLevel(Manager.UnlockLevel);
        game.Run(seconds: 0.1);
        var now = game.Headless.Game.Clock.Now;
        // Lands exactly on midnight: at 20:00, for example, this skips four hours. The player who
        // was not unlocked before reaches the level only after that.
        game.Skip(TimeSpan.FromDays(1) - now.TimeOfDay);
        game.Run(seconds: 2);
        Profile.SetDebugLevel(Manager.UnlockLevel);
        game.Run(seconds: 0.1);
        Assert.Equal(5, Manager.Quests.Count(quest => quest.Config.Uuid.StartsWith($"{now.AddDays(1):yyyy-MM-dd}", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_start_whose_answer_is_overtaken_by_midnight_gets_the_new_days_quests()
    {
        using var game = new PlayedGame();
        Profile.SetDebugLevel(Manager.UnlockLevel);
        game.Server.Disturb("/v4/init", Trouble.Delay(TimeSpan.FromSeconds(2)));
        // The launch begins at 23:59:59 of the next day, when the stored quests have already
        // ended. With an answer that takes two seconds, midnight passes while the game waits.
        game.KillAndRestart(after: TimeSpan.FromDays(2) - game.Headless.Game.Clock.Now.TimeOfDay - TimeSpan.FromSeconds(1));
        Assert.Equal(5, Manager.Quests.Count);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_server_with_no_new_quests_is_asked_until_it_has_answered_once(int failures)
    {
        using var game = GameWith(Of("split", 1));
        var calls = 0;
        game.Server.Received += request =>
        {
            if (!request.Path.EndsWith("/v4/init", StringComparison.Ordinal)) return;
            // Publishes a file that ended a second ago at each request, so an answer never brings
            // a playable quest. The rising target makes each file differ from the last.
            game.Server.Configs.Publish("missions", Allocation(-3600, -1, Of("split", ++calls)));
        };
        game.Server.Disturb("/v4/init", [.. Enumerable.Repeat(Trouble.NoConnection, failures)]);
        game.Skip(TimeSpan.FromHours(1));
        game.Run(seconds: 5);
        Assert.Equal(1, calls);
        // Three failures need four calls in all. After the first answer that gets through, the
        // count must stand still, although there are still no quests.
        game.Hurry(seconds: 300);
        Assert.Equal(("", failures + 1), (Uuids, calls));
    }

    [Fact]
    public void A_server_whose_clock_is_behind_is_asked_once_more_for_the_new_days_quests()
    {
        using var game = GameWith(Of("split", 1));
        game.Skip(TimeSpan.FromHours(1));
        game.Run(seconds: 2);
        // Appears two seconds after the old quests ended, so a request made at their end still
        // gets the old file, and only a later one within the minute finds this.
        game.Server.Configs.Publish("missions", Allocation(-2, 3600, Of("double", 1)));
        game.Run(seconds: 60);
        Assert.Equal("double", Uuids);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_clock_that_was_a_year_ahead_brings_todays_quests_back_and_pays_none_twice(bool restarts)
    {
        using var game = new PlayedGame();
        Profile.SetDebugLevel(Manager.UnlockLevel);
        game.Run(seconds: 0.1);
        // The expected credit includes the first quest's reward already, though nobody collects
        // it: it is due when the clock jumps and the day ends.
        var (today, credit) = (Uuids, Profile.Credit + Manager.Quests[0].Config.CoinsReward);
        Manager.Quests[0].CompleteQuest();

        game.KillAndRestart(after: TimeSpan.FromDays(365));
        // Of the far day's quests, one is collected by hand and one is only completed, so the
        // latter has to be paid when the clock goes back.
        credit += Manager.Quests[0].Config.CoinsReward + Manager.Quests[4].Config.CoinsReward;
        Manager.Quests[0].CompleteQuest();
        Manager.Quests[0].CollectRewards();
        Manager.Quests[4].CompleteQuest();

        if (restarts) game.KillAndRestart(after: TimeSpan.FromDays(-365));
        else game.Skip(TimeSpan.FromDays(-365));
        game.Run(seconds: 2);
        Assert.Equal((today, credit), (Uuids, Profile.Credit));
        game.KillAndRestart();
        Assert.Equal((today, credit), (Uuids, Profile.Credit));
        // The first quest of today comes back as collected, which is what keeps the restart above
        // from paying it again.
        Assert.Equal([true, false, false, false, false], Manager.Quests.Select(quest => quest.IsComplete && quest.State.Collected));
    }

    [Fact]
    public void A_series_that_a_wrong_clock_ended_goes_on_and_can_still_be_lost()
    {
        using var game = GameWith(Of("bet_coins_games", 100), Of("win_rounds_streak", 5));
        Manager.Quests[1].IncrementQuestProgress(2);
        game.Play("tap Chip_25", "tap Deal");
        // The round is still open when the year passes, so the stake of 25 has been counted but
        // the series has no result yet. Both values must survive the way there and back.
        game.Skip(TimeSpan.FromDays(365));
        game.Run(seconds: 2);
        game.Skip(TimeSpan.FromDays(-365));
        game.Run(seconds: 2);
        Assert.Equal([25, 2], Progress);

        // Takes the series from 2 to 0, as a loss would. The restart must bring back the 0 and not
        // the higher value stored earlier, while the next stake raises the other quest from 25 to
        // 50.
        Manager.Quests[1].IncrementQuestProgress(-2);
        game.KillAndRestart();
        game.Play("tap Chip_25", "tap Deal");
        Assert.Equal([50, 0], Progress);
    }

    [Fact]
    public void After_a_journey_west_the_days_quests_go_on_until_the_new_midnight()
    {
        using var game = new PlayedGame();
        Profile.SetDebugLevel(Manager.UnlockLevel);
        game.Run(seconds: 0.1);
        Manager.Quests[0].CompleteQuest();
        Manager.Quests[0].CollectRewards();
        Manager.Quests[1].IncrementQuestProgress(1);
        var (today, progress, credit) = (Uuids, Progress, Profile.Credit);

        // ToOffset keeps the moment and changes only the local time: 20:00 at offset zero, for
        // example, becomes 12:00. Midnight is thus further away than it was.
        game.Headless.Game.Clock.SetNow(game.Headless.Game.Clock.Now.ToOffset(TimeSpan.FromHours(-8)));
        game.KillAndRestart();
        // Five hours go past the old midnight but not the new one; the eight below go past that as
        // well, and progress starts from zero.
        game.Skip(TimeSpan.FromHours(5));
        game.Run(seconds: 2);
        Assert.Equal((today, credit, 0), (Uuids, Profile.Credit, Manager.EndDate.Hour));
        Assert.Equal(progress, Progress);
        game.Skip(TimeSpan.FromHours(8));
        game.Run(seconds: 2);
        Assert.Equal([0, 0, 0, 0, 0], Progress);
    }

    [Fact]
    public void A_server_that_uses_its_ids_again_has_new_quests_each_time()
    {
        using var game = GameWith(Of("split", 1), Of("double", 5));
        var credit = Profile.Credit;
        // The ids stay the same in each pass, so neither progress nor the mark of a paid reward
        // may carry over. Only "split" is completed and "double" stops at 4 of 5, which makes one
        // prize a pass and 750 after five.
        for (var time = 1; time <= 5; time++)
        {
            Assert.Equal([0, 0], Progress);
            Manager.Quests[0].CompleteQuest();
            Manager.Quests[1].IncrementQuestProgress(4);
            game.Skip(TimeSpan.FromMinutes(50));
            game.Offer(Allocation(0, 3600, Of("split", 1), Of("double", 5)));
            game.Skip(TimeSpan.FromMinutes(10));
            Assert.Equal(credit + (time * Prize), Profile.Credit);
        }
    }

    [Theory]
    [InlineData("bet_coins")]
    [InlineData("bet_coins_games")]
    public void A_stake_that_comes_back_by_a_kill_counts_for_no_quest(string type)
    {
        using var game = GameWith(Of(type, 100));
        // Only the profile cannot be written. The bet is then missing from the stored credit after
        // the kill, while files of the quests could still be saved.
        game.DiskTrouble = static path =>
        {
            if (path.Contains(PlayerProfile.ProfileKey, StringComparison.Ordinal)) throw new IOException("The disk does not answer.");
        };
        game.Play("tap Chip_25", "tap Deal");
        game.DiskTrouble = null;
        game.KillAndRestart();
        game.Play("tap Chip_25", "tap Deal");
        // The first 25 went back to the player, so only the second bet counts; 50 would mean that
        // a returned stake was counted.
        Assert.Equal(25, Manager.Quests[0].State.CurrentValue);
    }

    [Fact]
    public void A_hostile_file_loses_its_bad_quests_or_itself_and_nothing_else()
    {
        // Each entry has to be refused for a reason of its own. Ids become part of file names, as
        // in quest_new.json, which rules out path parts, great length and a difference in case
        // alone. Others have an unknown type, a target of zero, an unreadable or absent parameter,
        // a negative reward, or coins that overflow once the further 50 are added.
        string[] bad =
        [
            "null",
            """{ "uuid": "many", "mission_type": "split", "target_value": "many" }""",
            Of("split", 1, "a/../PlayerData"),
            Of("split", 1, new string('a', 300)),
            Of("split", 1, "GOOD"),
            Of("Split", 1),
            Of("split", 0),
            Of("bet_coins_games", 5).Replace("\"3\"", "\"three\"", StringComparison.Ordinal),
            Of("double", 5).Replace("100", $"{long.MaxValue}", StringComparison.Ordinal),
            Of("insure", 5).Replace("100", "-100", StringComparison.Ordinal),
            """{ "uuid": "bare", "mission_type": "win_rounds_score", "target_value": 1, "rewards": null, "tier_parameters": null }""",
        ];
        // More coins than an int can hold are still a valid reward.
        var good = Of("split", 1, "good").Replace("100", "5000000000", StringComparison.Ordinal);
        using var game = GameWith([good, .. bad]);
        Assert.Equal("good", Uuids);
        // One distinct line for each refused quest, and no line about anything else.
        Assert.Equal(bad.Length, game.Headless.Lines.DistinctBy(line => line.Text).Count());

        // Here the whole file is refused, for its form, for times beyond what a date can hold, or
        // because its only quest has a target too large for an int.
        string[] files =
        [
            "<html>", "null", "[]", $$"""{ "ends_at": {{long.MaxValue}} }""", """{ "starts_at": -1e30, "ends_at": 2000000000 }""",
            Allocation(0, 9000, """{ "target_value": 99999999999 }"""),
        ];
        foreach (var file in files) game.Offer(file);
        Assert.Null(Manager.NewQuestAllocation);

        // What is stored may be from a version that knew other types.
        var stored = SimpleStorage.Instance.FilePathForKey(QuestManager.SimpleStorageKey);
        File.WriteAllText(stored, $$"""{ "value": { "active_quest_allocation": {{Allocation(0, 99, [good, .. bad])}} } }""");
        game.KillAndRestart();
        // The level of 20 shows that the profile was left alone, even by the id that points at
        // PlayerData.
        Assert.Equal(("good", 20), (Uuids, Profile.Level));
    }

    [Fact]
    public void An_address_on_this_machine_is_not_read()
    {
        using var game = GameWith();
        // The content is a valid allocation, so only the address can be the reason to refuse it.
        var local = Path.Combine(SimpleStorage.Instance.SavePath, "local.json");
        File.WriteAllText(local, Allocation(0, 9000, Of("split", 1)));
        game.Server.Disturb("/init", Trouble.Answer(ServerAnswer.Json(new { token = "t", configs = new { missions = new { url = local } } })));
        SDK.GameServer.ForceReinit();
        game.Run(seconds: 2);

        Assert.Null(Manager.NewQuestAllocation);
        // The file must not be removed either, as a downloaded one might be once it is replaced.
        Assert.True(File.Exists(local));
        Assert.Single(game.Headless.Lines, line => line.Text.Contains("web address", StringComparison.Ordinal));
    }
}

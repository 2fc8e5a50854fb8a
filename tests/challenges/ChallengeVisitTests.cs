/*
 * Plays the daily challenge through the running game and checks what a visit leaves behind. Nearly
 * every test makes a ChallengePlayer, goes to the calendar with Enter, acts through text commands
 * given to Do and rounds given to Answer, and then compares credit, progress, events or the screen
 * stack with what is due. Root, Controller, Progress and Today are reached statically and belong
 * to the game in play, so the player must be made before they are read. Screens change over
 * several frames, which is why WaitFor or a wait stands between an action and its check.
 */
using System.Globalization;
using System.Numerics;
using Blackjack;
using Blackjack.DailyChallenges;
using Blackjack.Lobby;
using Engine;
using KestRune;
using KestRune.UI;
using Platform;
using Tests.App;
using Tests.Quests;
using Xunit;
using static Tests.Challenges.ChallengePlayer;

namespace Tests.Challenges;

public sealed class ChallengeVisitTests
{
    /// <summary>
    /// The chips that one win pays: shown as 1,500 at the claim, and as 3,000 on the button that
    /// doubles it.
    /// </summary>
    const long Reward = 1500;

    [Fact]
    public void The_first_win_of_a_day_pays_and_leads_to_the_next_open_day_and_a_second_one_pays_nothing()
    {
        const string MediumImpact = "0 25 6 25 6 25 6";
        using var player = new ChallengePlayer(arguments: ["--vibrator"]);
        var (events, before) = (new EventLog(), Root.PlayerProfile.Credit);
        player.Enter();
        Controller.LogActionExecution = true;
        player.Do("expect Month March 2026", "expect PassedDays 0/31", "expect Play Play");

        // A Sunday.
        Assert.Equal(new(2026, 3, 1), player.Played.Headless.Game.Scenes.All<CalendarDayView>().ElementAt(6).Day);
        player.Do("tap Play");
        player.Answer(times: 5);
        player.WaitFor("Claim");
        player.Do("expect Amount 1,500", "expect DoubleReward Get 3,000", "tap Claim");
        player.WaitFor("Play");
        // The win was for today, 2 March, so the calendar has moved on to the open 1 March and
        // says Play. Day_2 has to be tapped to get back to the passed day, which says Replay.
        player.Do("expect PassedDays 1/31", "expect Play Play", "tap Day_2", "wait 0.2", "expect Play Replay", "tap Play");
        // Checked while the replay is still unanswered, so the one impact belongs to the first win
        // alone.
        Assert.Single(HapticHelper.Calls, MediumImpact);
        Assert.Contains(player.Played.Headless.Lines, line => line.Text == "Finished DailyChallengeEndedAction");
        // No Claim is awaited this time: a replay of a passed day goes from its fifth answer
        // straight back to the calendar.
        player.Answer(times: 5);
        player.WaitFor("Play");
        player.Do("key Escape");
        player.WaitFor("Chip_25");

        // Two wins, one payment: the credit has grown by 1,500 and not by 3,000, and only one
        // transaction was logged.
        Assert.Equal(before + Reward, Root.PlayerProfile.Credit);
        Assert.Single(events.Lines, line => line.StartsWith($"Currency_Transaction daily_challenge Game_Screen amount {Reward} "));
        Assert.Contains("Screen_Shown daily_challenge daily_challenge_calendar_open source=GardenRoom", events.Lines);
        // The fifth word of each event tells whether the day was new. The first start says new and
        // the replay of the same day says old.
        Assert.Equal(["new", "old"], events.Lines.Where(line => line.Contains("from_screen=calendar")).Select(line => line.Split(' ')[4]));
        player.ExpectNoErrors();
    }

    /// <summary>
    /// Two videos are met on the way, one before an earlier day starts and one for doubling the
    /// reward, and both are left by the same command. Watched to the end they bring 3,000, broken
    /// off with Escape 1,500.
    /// </summary>
    [Theory]
    [InlineData("tap AdContinue", 2 * Reward)]
    [InlineData("key Escape", Reward)]
    public void An_earlier_day_starts_however_its_video_ends_but_only_a_watched_one_doubles_the_reward(string leavingTheVideo, long paid)
    {
        using var player = new ChallengePlayer();
        var before = Root.PlayerProfile.Credit;
        player.Enter();
        player.Do("tap Day_1", "tap Play", "wait 2");
        // The video is still running here, and an attempt may not count before the challenge
        // itself has begun.
        Assert.True(Progress.NotAttemptedAnyChallengeYet);
        player.Do(leavingTheVideo);
        player.Answer(times: 5);
        player.Do("tap DoubleReward", "wait 2", leavingTheVideo);
        player.WaitFor("Play");
        // The label groups its thousands with commas, so the expected figure is formatted without
        // regard to the culture of the machine.
        player.Do("wait 1", FormattableString.Invariant($"expect Credits {before + paid:n0}"));

        Assert.Equal((before + paid, true), (Root.PlayerProfile.Credit, Progress.IsDayPassed(Today.AddDays(-1))));
        player.ExpectNoErrors();
    }

    /// <summary>
    /// A single answer, right or wrong, lowers the music to 0.56. The fifth right answer wins the
    /// challenge, and its fanfare lowers the music to 0.2.
    /// </summary>
    [Theory]
    [InlineData(1, true, 0.56f)]
    [InlineData(1, false, 0.56f)]
    [InlineData(5, true, 0.2f)]
    public void The_music_steps_back_for_a_result_and_farther_for_the_fanfare(int answers, bool right, float volume)
    {
        using var player = new ChallengePlayer();
        player.Enter();
        player.Do("tap Play");
        player.Answer(right, answers);
        // The volume is read while the result is still being shown, as the lowering lasts only for
        // a time.
        player.Do("wait 1.5");
        var music = player.Played.Headless.Game.Scenes.All<SoundSource>().Single(static source => source.Clip?.Name == "music");
        Assert.Equal(volume, music.Volume, tolerance: 0.01f);
    }

    [Fact]
    public void A_replay_of_the_lost_round_keeps_the_rows_before_it_and_leaving_them_needs_a_yes()
    {
        using var player = new ChallengePlayer("'daily_challenge_replay_from_start': false");
        player.Enter();
        player.Do("tap Play");
        player.Answer();
        player.Answer(right: false);
        player.WaitFor("Replay");
        // One row won and one lost. These texts are compared again after the replay.
        var noted = Notes();
        // The first Escape closes the help, the second asks whether to leave, and No stays, so
        // Replay can still be tapped.
        player.Do("tap Help", "wait 1", "key Escape", "wait 1", "key Escape", "tap No", "tap Replay");
        // One wrong answer is enough to get the same rows again only because the replay begins at
        // the second round. Begun from the first, it would lose there and the notes would differ.
        player.Answer(right: false);
        player.WaitFor("Replay");
        Assert.Equal(noted, Notes());
        Assert.True(player.IsShown("LostStamp"));

        player.Do("tap BackToCalendar", "tap Yes");
        player.WaitFor("Play");
        // The replay counts as an attempt of its own, which makes two, and neither passed the day.
        Assert.Equal((2, false), (Progress.GetAttemptsCount(Today), Progress.IsDayPassed(Today)));
        player.ExpectNoErrors();

        static string[] Notes() =>
            [.. Controller.Object.GetBelow<DailyChallengeProgressCellView>()
                .Select(row => $"{row.PlayerLabel.Text}|{row.DealerLabel.Text}|{row.ActionLabel.Text}")];
    }

    [Fact]
    public void Back_asks_before_it_ends_a_challenge_also_after_a_won_one()
    {
        using var player = new ChallengePlayer("'daily_challenge_reward_popup_enabled': false");
        player.Enter();
        player.Do("tap Play");
        player.Answer(times: 5);
        // With the reward popup off, the win leads to the calendar without a claim. The next open
        // day is an earlier one, so a video comes before it starts.
        player.Do("tap Play", "tap AdContinue");
        player.WaitFor("Question");
        player.Do("key Escape", "tap No", "wait 1");
        Assert.True(Controller.GameInProgress);

        player.Do("key Escape", "tap Yes");
        player.WaitFor("Play");
        // The challenge that was left counts as attempted, so its day now offers Replay.
        player.Do("expect Play Replay");
        Assert.False(Controller.GameInProgress || player.IsShown("Question") || player.IsShown("Card"));
        player.ExpectNoErrors();
    }

    /// <summary>
    /// On a first visit the help opens by itself and has to be closed. A day passed earlier makes
    /// it a later visit, on which no help is in the way.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_message_leads_straight_to_today_and_help_starts_it_only_once(bool firstVisit)
    {
        using var player = new ChallengePlayer("'daily_challenge_straight_to_today': true");
        if (!firstVisit) Progress.AddPassedDay(Today.AddDays(-5));
        // The log has to listen before the message is handled, or the start of the challenge would
        // be missed.
        var events = new EventLog();
        Root.HandleOpenInDC(openedFromPush: false).Forget();
        if (firstVisit) player.Do("tap CloseHelp");
        player.Answer(right: false);
        // Help is opened again while the lost round is still being settled. Closing it must not
        // start the challenge a second time.
        player.Do("tap Help", "tap GotIt");
        player.WaitFor("Replay");
        // Gives a second start, if there were one, the time to show in the attempts and events
        // below.
        player.Do("wait 3");

        Assert.Equal(1, Progress.GetAttemptsCount(Today));
        Assert.Single(events.Lines, line => line.Contains("from_screen=push"));
        player.ExpectNoErrors();
    }

    [Fact]
    public void A_message_waits_for_the_round_to_end()
    {
        using var player = new ChallengePlayer();
        player.Do("tap Chip_25", "tap Deal", "wait 0.5");
        Root.HandleOpenInDC(openedFromPush: false).Forget();
        // The popup lies on top of the stack and the table is still the regular one, so the bet
        // that was dealt is not abandoned.
        Assert.IsType<SimplePopup>(player.Played.Navigation.Stack[^1], exactMatch: false);
        Assert.IsType<RegularGameTableConfig>(Root.TableConfig);
    }

    [Fact]
    public void The_calendar_turns_back_to_the_month_in_which_the_map_begins_and_chooses_the_last_open_day()
    {
        // The map begins on 15 February, so that is the earliest month to turn to. The 28th is
        // passed and the 27th only attempted.
        using var player = new ChallengePlayer("'daily_challenge_map': [{ 'id': 1, 'date': '15-02-2026' }]");
        Progress.AddPassedDay(new(2026, 2, 28));
        Progress.AddAttempt(new(2026, 2, 27));
        player.Enter();
        // Today is 2 March: there is no later month to turn to, and the 3rd cannot be seen yet.
        Assert.False(player.IsShown("NextMonth") || player.IsShown("Day_3"));
        // The 28th is passed, so the 27th is the last open day, and its attempt makes the button
        // say Replay. The count runs over all 28 days of the month, although the map begins in its
        // middle.
        player.Do("tap PreviousMonth", "wait 1", "expect Month February 2026", "expect PassedDays 1/28", "expect Play Replay");
        Assert.False(player.IsShown("PreviousMonth"));

        Localization.SetLanguage("German");
        player.Do("resize 540x960", "wait 1", "tap NextMonth", "wait 1", "expect Month März 2026", "expect Weekday Mo", "expect Play Spielen");
        player.ExpectNoErrors();
    }

    /// <summary>
    /// At 23:00 on the 20th the next day lies in the same month, at 23:00 on the 31st in the next
    /// one, so both the day and the month have to turn.
    /// </summary>
    [Theory]
    [InlineData(20, "March 2026")]
    [InlineData(31, "April 2026")]
    public void Whatever_stands_open_over_midnight_offers_the_new_day(int day, string nextMonth)
    {
        using var player = new ChallengePlayer();
        // Skip takes a span, so the distance from the present local time to 23:00 of the wanted
        // day is worked out first.
        player.Played.Skip(new DateTime(2026, 3, day, 23, 0, 0) - player.Played.Headless.Game.Clock.LocalNow);
        player.Enter();
        player.Played.Skip(TimeSpan.FromHours(1));
        player.Do("wait 1", $"expect Month {nextMonth}", "tap PreviousMonth", "wait 1");
        // A second midnight passes while an earlier month is open. From the 20th it is now the
        // 22nd, from 31 March it is 2 April, and that day must be the one that Play starts.
        player.Played.Skip(TimeSpan.FromDays(1));
        player.Do("wait 1", "tap NextMonth", "wait 1", "tap Play");
        player.Answer(right: false);
        player.WaitFor("Replay");
        Assert.Equal(1, Progress.GetAttemptsCount(Today));

        player.Do("key Escape", "wait 3", "key Escape");
        player.WaitFor("Chip_25");
        // Today has been attempted, so nothing calls for attention. The dot must come back below,
        // once another day has begun.
        Assert.False(player.IsShown("Dot"));
        player.Do("tap Lobby", "wait 1");
        player.Played.Skip(TimeSpan.FromDays(1));
        player.Do("wait 1");
        var tile = player.Played.Headless.Game.Scenes.FindFirst<DailyChallengeTileCell>()!;
        Assert.Equal($"{Today:d}", tile.dateLabel.Text);
        player.Do("tap Close", "wait 1");
        Assert.True(player.IsShown("Dot"));
        player.ExpectNoErrors();
    }

    /// <summary>
    /// A day chosen by hand outlasts midnight: the 12th is still played, after its video. Without a
    /// choice the calendar moves to the day that has just begun, which needs no video. The commands
    /// that wait 0 only fill the places of a choice and a video.
    /// </summary>
    [Theory]
    [InlineData("2026-03-20", "tap Day_12", "tap AdContinue", "2026-03-12")]
    [InlineData("2026-03-20", "wait 0", "wait 0", "2026-03-21")]
    [InlineData("2026-04-01", "wait 0", "wait 0", "2026-04-02")] // the last day of March is offered
    public void Who_has_passed_today_finds_the_new_day_at_midnight_unless_another_one_was_chosen(
        string today, string choice, string video, string played)
    {
        using var player = new ChallengePlayer();
        player.Played.Skip(DateTime.Parse($"{today}T23:00", CultureInfo.InvariantCulture) - player.Played.Headless.Game.Clock.LocalNow);
        // With today passed, the calendar offers an earlier day until midnight, and that offer
        // must not be taken for a choice of the player.
        Progress.AddPassedDay(Today);
        player.Enter();
        player.Do(choice);
        player.Played.Skip(TimeSpan.FromHours(1));
        player.Do("wait 1", "tap Play", video);
        player.WaitFor("Question");
        Assert.Equal(played, $"{Controller.ChallengeDay:yyyy-MM-dd}");
    }

    /// <summary>
    /// One bank has no days at all, the other holds a null and a day whose round has only a dealer
    /// card.
    /// </summary>
    [Theory]
    [InlineData("[]")]
    [InlineData("[null, { 'id': 60, 'Rounds': [{ 'DealerCardName': '2' }] }]")]
    public void A_broken_bank_costs_the_challenge_and_nothing_else(string bank)
    {
        using var player = new ChallengePlayer();

        // From a server the game would not take it.
        SDKCore.RemoteConfig.SetLocalOverrides($$"""{ "daily_challenge_days": {{bank}} }""");
        player.Enter();
        player.Do("tap Play", "wait 2", "tap CloseCalendar");
        player.WaitFor("Chip_25");
        // Exactly one error is expected, and it has to name the setting that is broken. This is
        // why the test does not end by expecting none.
        Assert.Contains("daily_challenge_days", Assert.Single(player.Errors));
        Assert.True(Progress.NotAttemptedAnyChallengeYet);
    }

    /// <summary>
    /// The seconds count from the fifth right answer and stop the game or leave the table at
    /// different moments of the win, from its very start to well after it.
    /// </summary>
    [Theory]
    [InlineData(0.1, true)]
    [InlineData(0.1, false)]
    [InlineData(2.6, false)]
    [InlineData(5, false)]
    public void A_win_is_paid_once_however_soon_the_game_ends_or_the_table_is_left(double seconds, bool killed)
    {
        using var player = new ChallengePlayer();
        var (events, before) = (new EventLog(), Root.PlayerProfile.Credit);
        player.Enter();
        player.Do("tap Play");
        player.Answer(times: 5);
        player.Played.Run(seconds);
        if (killed) player.KillAndRestart();
        else Root.GoToLastPlayedTable().Forget();
        player.WaitFor("Chip_25");
        player.Played.Run(3);

        // Paid once, nothing left to claim, and the day passed: the three must agree whichever way
        // the win was cut short.
        Assert.Equal((before + Reward, 0, true), (Root.PlayerProfile.Credit, Root.PlayerProfile.UnclaimedReward, Progress.IsDayPassed(Today)));
        if (!killed) Assert.Single(events.Lines, line => line.StartsWith($"Currency_Transaction daily_challenge Game_Screen amount {Reward} "));
        // The table is the only screen on the stack and takes input, so nothing of the challenge
        // is left lying over it.
        Assert.True(player.Played.Navigation is { InputEnabled: true, Stack: [GameScreen] });
        player.ExpectNoErrors();
    }

    [Fact]
    public void A_game_that_ends_between_saving_the_chips_and_the_day_has_both()
    {
        using var player = new ChallengePlayer();
        var before = Root.PlayerProfile.Credit;
        // Making the reward already saves the chips. The day is deliberately not marked here, so
        // the restart has to make up for it.
        _ = new ChallengeReward(Root.PlayerProfile, Reward, Today);
        player.KillAndRestart();

        Assert.Equal((before + Reward, true), (Root.PlayerProfile.Credit, Progress.IsDayPassed(Today)));
        // Once the day is marked, no receipt may remain that could be settled again at a later
        // start.
        Assert.Empty(Root.PlayerProfile.ReceiptsAfter(""));
    }

    [Fact]
    public void Starting_over_opens_a_day_whose_win_was_saved_late()
    {
        using var player = new ChallengePlayer();
        _ = new ChallengeReward(Root.PlayerProfile, Reward, Today);
        Progress.AddPassedDay(Today);
        // The reset comes after the win was saved, and the restart must not bring the passed day
        // back from it.
        Root.ResetGame(resetBalance: true);
        player.KillAndRestart();

        Assert.False(Progress.IsDayPassed(Today));
    }

    /// <summary>
    /// One won challenge completes the quest. Its tooltip may not show in any frame before the
    /// claim, and afterwards must be fully visible for two to four seconds.
    /// </summary>
    [Fact]
    public void The_news_of_a_quest_waits_for_the_reward_and_is_then_seen()
    {
        using var player = new ChallengePlayer(Missions.GameWith(Missions.Of("win_dc", 1)));
        player.Enter();
        player.Do("tap Play");
        player.Answer(times: 5);
        var news = player.Played.Headless.Game.Scenes.FindFirst<QuestTooltip>()!;
        Assert.Equal(0, FramesWithNews(until: "Claim"));
        player.Do("tap Claim");
        Assert.InRange(FramesWithNews(until: "Play") * player.Played.Headless.FrameTime.TotalSeconds, 2, 4);

        // Steps the game frame by frame until the named thing is shown and counts the frames with
        // the tooltip at full opacity. Frames in which it fades in or out do not count.
        int FramesWithNews(string until)
        {
            var frames = 0;
            for (; !player.IsShown(until); player.Played.Headless.Frame()) frames += news is { ActiveAndEnabled: true, canvasGroup.Alpha: 1 } ? 1 : 0;
            return frames;
        }
    }

    [Fact]
    public void Back_pressed_again_and_again_at_the_calendar_leads_to_the_table_once()
    {
        using var player = new ChallengePlayer();
        player.Enter();
        (Root.EnableLogs, Root.Verbosity) = (true, (int)Kestrune.Logging.LogLevel.Info);
        for (var presses = 0; presses < 20; presses++) player.Do("key Escape", "wait 0.1");
        // Leaves time for a second trip to the table to begin, should one of the later presses
        // have caused it.
        player.Played.Run(seconds: 10);
        Assert.Single(player.Played.Headless.Lines, line => line.Text.Contains("Going to table", StringComparison.Ordinal));
    }

    [Fact]
    public void The_calendar_waits_for_a_gift_that_opens_during_a_win()
    {
        using var player = new ChallengePlayer("'daily_challenge_reward_popup_enabled': false");
        var navigation = player.Played.Navigation;
        player.Enter();
        player.Do("tap Play");
        player.Answer(times: 5);
        // The gift is pushed right after the last answer, before the calendar would have come
        // back.
        navigation.Push<PushRewardScreen, PushRewardScreenIntent>(new(500));
        // The gift stays open for ten seconds, longer than the win takes. Only when Escape has
        // closed it may the calendar follow, directly above the challenge.
        player.Do("wait 10", "key Escape", "wait 4");
        Assert.True(navigation is { InputEnabled: true, Stack: [DailyChallengesGameScreen, DailyChallengesCalendarScreen] });
        player.ExpectNoErrors();
    }

    [Fact]
    public void A_gift_at_the_calendar_moves_the_notebook_aside_and_shows_in_the_balance()
    {
        using var player = new ChallengePlayer();
        player.Enter();
        // The chips fly to the balance, and the notebook makes room for them. After one second it
        // is out of its place, three seconds later it is back and the balance includes the 500.
        Root.AddChips(500, RewardOption.None, visualize: true);
        player.Played.Run(1);
        Assert.NotEqual(Vector3.Zero, Controller.Notebook.Transform.Position);
        player.Do("wait 3", "expect Credits 3,000");
        Assert.Equal(Vector3.Zero, Controller.Notebook.Transform.Position);
    }

    [Fact]
    public void Nothing_is_lost_and_no_day_is_paid_twice_in_a_restless_fortnight() => RestlessPlayer.Play(days: 14);
}

/*
 * Plays a headless game that starts with three quests and checks the quest list, the completion
 * toasts, the notification dot and the balance against each other. Tests change progress directly
 * on Manager.Quests, work the interface through Steps, and let time pass with game.Run, or with
 * game.Skip for whole hours. Rows and Toast read back what is on display, and ExpectBalance holds
 * the stored credit against the number shown. xUnit creates a new instance for each test, so the
 * game field carries no progress from one to the next.
 */
using System.Text.RegularExpressions;
using Blackjack;
using Engine;
using Tests.Screens;
using Xunit;
using static Tests.Quests.Missions;

namespace Tests.Quests;

public sealed class QuestsScreenTests : IDisposable
{
    /// <summary>
    /// The order fixes the indices used below: Manager.Quests[0] has a target of 1, [1] of 5 and
    /// [2] of 2.
    /// </summary>
    readonly PlayedGame game = GameWith(Of("split", 1), Of("double", 5), Of("insure", 2));

    UITopBar TopBar => game.Headless.Game.Scenes.FindFirst<UITopBar>()!;

    /// <summary>From the top down.</summary>
    string Rows => string.Join(' ', game.Headless.Game.Scenes.All<QuestView>()
        .OrderByDescending(row => row.Transform.Position.Y).Select(row => row.progressLabel.Text));

    /// <summary>
    /// A toast that is inactive or fully faded counts as none, so null means that there is nothing
    /// to read.
    /// </summary>
    string? Toast => TopBar.QuestTooltip is { canvasGroup.Alpha: > 0, ActiveAndEnabled: true } toast ? toast.messageText.Text : null;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_list_pays_what_is_complete_and_lets_it_sink()
    {
        var credit = Profile.Credit;
        Manager.Quests[0].CompleteQuest();
        Manager.Quests[1].IncrementQuestProgress(3);
        Manager.Quests[2].CompleteQuest();
        Assert.True(TopBar.QuestNotificationDot.Active);

        Steps("tap Quests", "wait 0.1");
        // Just after opening, the rows still count from zero in their first order, nothing is paid
        // and the shop is locked.
        Assert.Equal(("0/1 0/5 0/2", credit, false), (Rows, Profile.Credit, TopBar.ShopButton.Interactable));
        Steps("wait 2", "resize 900x1600", "wait 5");
        // Both complete rows have sunk below the unfinished one, so the order is now quest 1, 0,
        // 2.
        Assert.Equal("3/5 1/1 2/2", Rows);
        ExpectBalance(credit + (2 * Prize));

        Steps("tap Close", "wait 0.5");
        Assert.Equal((false, true), (TopBar.QuestNotificationDot.Active, TopBar.ShopButton.Interactable));
        Steps("tap Quests", "wait 0.1");
        // A second visit begins with the settled rows, and the balance below shows that it pays
        // nothing again.
        Assert.Equal("3/5 1/1 2/2", Rows);
        Steps("wait 2");
        ExpectBalance(credit + (2 * Prize));
    }

    [Fact]
    public void Leaving_before_it_pays_keeps_the_reward_due_and_leaving_meanwhile_keeps_the_chips()
    {
        var credit = Profile.Credit;
        // The last value is the running total of prizes, not what one visit pays. Leaving after
        // 0.1 or 0.5 seconds pays nothing, staying 1 second pays quest 0, and quest 1 then raises
        // the total to 2.
        foreach (var (quest, seconds, paid) in new[] { (0, 0.1, 0), (0, 0.5, 0), (0, 1, 1), (1, 2.2, 2) })
        {
            Manager.Quests[quest].CompleteQuest();
            Steps("tap Quests");
            game.Run(seconds);
            Steps("key Escape", "wait 1.5");
            ExpectBalance(credit + (paid * Prize));
            Assert.Equal(paid == 0, TopBar.QuestNotificationDot.Active);
        }
    }

    [Fact]
    public void The_balance_ends_right_when_the_table_plays_on_below_a_payout()
    {
        Manager.Quests[0].CompleteQuest();
        var rules = RegularGameMode.Instance!.Game;
        rules.SetMercyDebugMode(MercyMechanic.DebugMode.ForceDisable);
        // Cards go to player and dealer in turn: the player holds King and Queen for 20, the
        // dealer two Twos, then draws 3, 4, 5 and 2 for 18. The bet of 25 therefore wins 25.
        rules.ModifyDeckWithDebugCards([Rank.King, Rank.Two, Rank.Queen, Rank.Two, Rank.Three, Rank.Four, Rank.Five, Rank.Two]);
        var credit = Profile.Credit;
        Steps("tap Chip_25", "wait 1", "tap Deal", "wait 5", "tap Quests");
        rules.PlayerStand();
        game.Run(seconds: 12);
        ExpectBalance(credit + 25 + Prize);
    }

    [Fact]
    public void Toasts_come_one_by_one_and_not_for_what_was_paid_meanwhile()
    {
        foreach (var quest in Manager.Quests) quest.CompleteQuest();
        // Quest 1 is announced a second time and quest 2 is paid before its turn. Neither may add
        // a toast, which is why the third sample below is null.
        TopBar.PlayCompleteQuestAnimation(Manager.Quests[1]);
        Manager.Quests[2].CollectRewards();

        var toasts = new List<string?>();
        for (var i = 0; i < 3; i++)
        {
            // Samples fall at 1.5, 4.5 and 7.5 seconds, so each toast has a slot of three seconds.
            game.Run(seconds: 1.5);
            toasts.Add(Toast?.Replace('\u00a0', ' '));
            game.Run(seconds: 1.5);
        }

        Assert.Equal(["\"Split a pair\" completed!", "\"Double down 5 times\" completed!", null], toasts);
    }

    [Fact]
    public void A_toast_gives_away_no_result_that_the_table_has_yet_to_show()
    {
        Steps("tap Chip_25", "wait 1", "tap Deal");
        Manager.Quests[0].CompleteQuest();
        game.Run(seconds: 0.3);
        Assert.Null(Toast);
        // Polls for up to 20 seconds, since the toast is held back for as long as the table still
        // has something to show.
        for (var tenths = 0; tenths < 200 && Toast == null; tenths++) game.Run(seconds: 0.1);
        Assert.NotNull(Toast);
    }

    [Fact]
    public void The_dot_goes_out_when_the_quests_end_and_none_follow()
    {
        Assert.True(TopBar.QuestNotificationDot.Active);
        game.Skip(TimeSpan.FromHours(2));
        Assert.False(TopBar.QuestNotificationDot.Active);
    }

    [Fact]
    public void An_open_list_follows_the_allocations_and_leaves_the_server_in_peace()
    {
        game.Offer(Allocation(0, 7200, Of("win_rounds", 7)));
        Manager.Quests[0].CompleteQuest();
        var credit = Profile.Credit;
        Steps("tap Quests", "wait 0.1");
        game.Skip(TimeSpan.FromHours(1));
        game.Run(seconds: 2);
        Assert.Equal("0/7", Rows);
        // The prize of the completed quest is paid although its allocation ended while the list
        // was open.
        ExpectBalance(credit + Prize);

        var calls = 0;
        // Counts just the init requests. The 20 seconds without quests below must cause one of
        // them, not a stream of retries.
        game.Server.Received += request => calls += request.Path.EndsWith("/v4/init", StringComparison.Ordinal) ? 1 : 0;
        game.Skip(TimeSpan.FromHours(2));
        game.Run(seconds: 20);
        Assert.Equal(("", 1), (Rows, calls));
        Assert.NotNull(game.Headless.Game.Canvases.TextOf("QuestsLoading"));

        game.Offer(Allocation(0, 3700, Of("win_rounds", 9)));
        Assert.Equal("0/9", Rows);
        // 3605 seconds are 1 hour, 0 minutes and 5 seconds. Units above the largest one in use are
        // left out, and 86,430 seconds, a day and 30 seconds, read as 30s.
        foreach (var (left, text) in new[] { (3605, "01h 00m 05s"), (59, "59s"), (86_430, "30s") })
        {
            game.Headless.Game.Clock.SetNow(Manager.EndDate.AddSeconds(-left));
            var screen = (QuestsScreen)game.Navigation.Stack[^1];
            screen.UpdateTimer();
            Assert.Equal(text, Regex.Replace(screen.endTimeLabel.Text, "<.*?>", ""));
        }
    }

    [Fact]
    public void At_the_challenge_the_balance_waits_for_flying_chips_but_not_for_those_of_an_expiry()
    {
        var credit = Profile.Credit;
        Manager.Quests[0].CompleteQuest();
        Steps("tap DailyChallenge", "tap GotIt", "tap Day_2", "tap Play", "wait 8", "tap Quests");
        // Stops at the frame in which the credit is stored, so that the next step can see the
        // label still on the old amount while the chips fly.
        for (var frames = 0; frames < 200 && Profile.Credit == credit; frames++) game.Headless.Frame();
        Steps("wait 0.3", $"expect Credits {credit:N0}", "wait 5", "tap Close", "wait 1");

        Manager.Quests[1].CompleteQuest();
        Steps("tap Quests", "wait 0.1");
        game.Skip(TimeSpan.FromHours(1));
        game.Run(seconds: 2);
        ExpectBalance(credit + (2 * Prize));
    }

    [Fact]
    public void The_background_closes_the_explanation_first()
    {
        Steps("tap Quests", "tap QuestsHelp", "wait 0.1");
        // Three screens are open at first; each click outside takes one off the stack.
        foreach (var screens in new[] { 2, 1 })
        {
            game.Headless.Game.Input.MovePointer(new(50, 500), touch: false);
            game.Headless.Game.Input.PressPointer();
            game.Headless.Frame();
            game.Headless.Game.Input.ReleasePointer();
            game.Run(seconds: 1);
            Assert.Equal(screens, game.Navigation.Stack.Count);
        }
    }

    void Steps(params string[] steps) => game.Headless.Play(string.Join('\n', steps));

    void ExpectBalance(long credit)
    {
        Assert.Equal((credit, $"{credit:N0}"), (Profile.Credit, game.Headless.Game.Canvases.TextOf("Credits")));
        Assert.False(TopBar.TopBarBalance.balanceCanvas.OverridesOrder);
        Assert.Empty(game.Headless.Lines);
    }
}

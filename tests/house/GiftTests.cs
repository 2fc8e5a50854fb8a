/*
 * Tests that chips and other gifts reach the player once, whichever way they come: granted by the
 * server, promised by a push message or earned by a video. The tests grant or announce a gift,
 * then kill the game, hold a button or change rooms at an awkward moment, and compare the credit
 * with Start plus what is due. GrantLate, LeaveTheRoom and Open bring about those moments. Server
 * gifts are also checked for their status, since paying and reporting are separate steps.
 */
using Backend;
using Blackjack;
using Engine;
using KestRune;
using KestRune.Rewards;
using Kestrune.PushNotifications;
using Newtonsoft.Json.Linq;
using Platform;
using Tests.App;
using Tests.Screens;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

public sealed class GiftTests
{
    /// <summary>
    /// The credit that a new player begins with; the sums below count from here.
    /// </summary>
    const long Start = 2500;

    /// <summary>
    /// The stacks are highest value first. 1000 in 10 chips gives 250 + 6 x 100 + 3 x 50, which is
    /// ten chips exactly. What is smaller than the smallest chip is not shown: 7 gives one chip of
    /// 5, and 4 gives none. The number asked for yields to the other limits, so 25,000 takes 30
    /// chips though one was asked.
    /// </summary>
    [Theory]
    [InlineData(1000, 10, "1x250 6x100 3x50")]
    [InlineData(7, 1, "1x5")]
    [InlineData(4, 9, "")]
    [InlineData(100, 500, "20x5")]                 // no chip is left to split
    [InlineData(25_000, 1, "20x1000 10x500")]      // no stack is higher than twenty
    public void A_reward_is_shown_in_about_as_many_chips_as_asked(long reward, int chips, string stacks) => Assert.Equal(
        stacks,
        string.Join(' ', RewardStacks.Of(reward, chips, [5, 10, 25, 50, 100, 250, 500, 1000]).Select(static stack => $"{stack.Size}x{stack.Value}")));

    /// <summary>
    /// The steps set the moment of the second kill: before collecting, right after it, and after
    /// leaving the gift with Escape.
    /// </summary>
    [Theory]
    [InlineData("wait 1")]
    [InlineData("tap Collect")]             // the chips are saved, and nobody has been told yet
    [InlineData("key Escape\nwait 2")]
    public void A_gift_of_the_server_is_paid_once_whenever_the_game_is_killed(string steps)
    {
        using var game = new PlayedGame();
        var (server, player) = (game.Server.Rewards, game.Server.Players.All[0]);
        var granted = server.Grant(player, new("coins", 700));
        // The game does not know the kind "bundle". Such rewards must stay unconsumed at the
        // server, with or without a purchase behind them.
        GrantedReward[] unknown = [server.Grant(player, new("bundle", 1)), server.Grant(player, new("bundle", 1), transactionId: "bought")];
        game.KillAndRestart();
        game.Play("expect Chips 700", steps);
        game.KillAndRestart();
        // "try" is used because the gift may be gone already, depending on the steps before the
        // kill.
        game.Play("try Collect", "wait 2");
        // Paid twice would show in the credit, and paid without telling the server would show in
        // the status.
        Assert.Equal((Start + 700, RewardStatus.Consumed), (Profile.Credit, granted.Status));
        Assert.All(unknown, static reward => Assert.Equal(RewardStatus.Unconsumed, reward.Status));
        game.ExpectBackAtTable();
    }

    /// <summary>
    /// The bet says whether the held button still worked when it was released: a second chip makes
    /// 50, and dealing leaves no bet waiting.
    /// </summary>
    [Theory]
    [InlineData("Chip_25", 50)]
    [InlineData("Deal", 0)]
    public void A_late_gift_lets_the_button_go_first_that_is_held(string held, long bet)
    {
        using var game = new PlayedGame();
        game.Play("tap Chip_25", "wait 1");
        game.Hold(held);
        // The gift arrives while the button is down, as GrantLate lets a second pass before it
        // returns.
        GrantLate(game, "coins", 700);
        game.Headless.Game.Input.ReleasePointer();
        game.Run(seconds: 0.1);
        Assert.Equal(bet, BlackjackTableController.Instance.DealBet);
    }

    [Fact]
    public void A_late_gift_that_ends_the_ads_leaves_no_offer_to_end_them()
    {
        using var game = new PlayedGame();
        game.Play("tap AddCoins", "tap Watch", "tap AdContinue", "wait 5");
        // Makes sure that the offer is there at first, as its absence at the end would otherwise
        // prove nothing.
        Assert.True(game.CanTap("AdsRemoval"));
        GrantLate(game, "remove_ads", 1);
        Assert.Equal((true, false), (Profile.AdsDisabled, game.CanTap("AdsRemoval")));
    }

    [Fact]
    public void Only_gifts_worth_something_and_bought_by_nobody_are_offered()
    {
        using var game = new PlayedGame();
        var rewards = new RewardsManager();
        var manager = new BlackjackManualRewardManager(rewards);
        var half = new Dictionary<string, object?> { ["percents"] = 50, ["items_rounding_type"] = "up" };
        // Of the two rewards with Id 1 the first counts, which its metadata brings to 50 chips;
        // its twin with 101 adds nothing. The empty one and the bought one must not be offered, so
        // 50 chips and the end of the ads are all that comes.
        UserReward[] arriving =
        [
            new() { Id = 1, Reward = Coins(101), Metadata = half },
            new() { Id = 1, Reward = Coins(101) },
            new() { Id = 2, Reward = Coins(0) },
            new() { Id = 3, Reward = Coins(9000), TransactionId = "bought" },
            new() { Id = 4, Reward = new() { RewardType = "remove_ads", Quantity = 1 } },
        ];
        foreach (var reward in arriving) rewards.AddReward(reward);
        // Not awaited, because the claim ends when the player taps Collect. That single tap has to
        // settle the chips and the ads together.
        var claims = manager.ClaimManualRewards(game.Navigation);
        game.Play("tap Collect", "wait 1");
        Assert.Equal((true, Start + 50, true), (claims.IsCompleted, Profile.Credit, Profile.AdsDisabled));

        static KestRune.Rewards.Reward Coins(long chips) => new() { RewardType = "coins", Quantity = chips };
    }

    [Fact]
    public void Messages_pay_and_lead_while_the_game_runs()
    {
        using var game = AtLevel(5);
        var events = new EventLog();
        // Neither an unknown gift nor a number where a place is expected may open anything.
        Open(("Free_Chips", "unheard of"), ("Open_In", 5));
        game.ExpectBackAtTable();

        // The move closes the gift, which pays all the same.
        Open(("Free_Chips", "small"), ("Open_In", "LIBRARY"));
        game.Run(seconds: 3);
        // The place is found although it was written in capitals, and the small gift is worth 500.
        Assert.Equal(("Library", Start + 500), (Profile.LastPlayedTableId, Profile.Credit));
        Assert.Single(events.Lines, static line => line.StartsWith("Push_Notification_Free_Chips_Collected", StringComparison.Ordinal));
        game.ExpectBackAtTable();

        // The lobby opens on the page of the place named. "Terrace" is on page 2, while
        // "Submarine" ends on the same page as a plain "lobby".
        foreach (var (place, page) in new[] { ("lobby", 1), ("Terrace", 2), ("Submarine", 1) })
        {
            Open(("Open_In", place));
            // The same message twice must still leave one lobby on the stack.
            Open(("Open_In", place));
            game.Run(seconds: 1.5);
            Assert.Equal(("GameScreen LobbyScreen", page), (game.Screens(), game.Navigation.Stack[1].Object.GetBelow<PageView>()[0].CurrentPage));
            game.Play("key Escape", "wait 0.5");
        }
    }

    [Fact]
    public void What_the_launch_has_yet_to_show_waits_for_the_end_of_a_move()
    {
        const string Notices = """
            {"notices":[{"id":1,"type":"privacy_policy","data":{"title_translation_key":"Text/Settings_Privacy"}},
            {"id":2,"type":"privacy_policy","data":{"title_translation_key":"Text/Settings_Terms"}}]}
            """;
        using var game = new PlayedGame();
        // Both gifts and both notices are in place before the restart, so the launch has four
        // things to show, one after the other.
        foreach (var chips in new[] { 700, 300 }) game.Server.Rewards.Grant(game.Server.Players.All[0], new("coins", chips));
        ((JObject)game.Server.InitCalls.ForEverybody["settings"]!).Merge(JObject.Parse(Notices));
        game.KillAndRestart();
        // The gift of 700 is open when the loop begins. Every move closes what is open, and the
        // next in line must then appear.
        foreach (var next in new[] { "Chips 300", "Title Privacy policy", "Title Terms and conditions" })
        {
            Open(("Open_In", "GardenRoom"));
            game.Play("wait 2", $"expect {next}");
            // The table's screen and one popup: what waits must not pile up or slip below the
            // screen.
            Assert.Equal((2, "GameScreen"), (game.Navigation.Stack.Count, game.Navigation.Stack[0].Name));
        }

        game.Play("tap Yes", "wait 1");
        // Both gifts were closed by a move and not collected, and have been paid all the same.
        Assert.Equal(Start + 1000, Profile.Credit);
        game.ExpectBackAtTable();
    }

    [Fact]
    public void Nothing_that_opens_while_the_next_room_loads_ends_up_below_its_screen()
    {
        // Every case runs in the same game and starts from the screens the last one left, which
        // the next move clears away.
        using var game = new PlayedGame();
        (Action Opening, string Screens)[] cases =
        [
            (static () => Open(("Free_Chips", "small")), "GameScreen PushReward"),
            (static () => Open(("Open_In", "Lobby")), "GameScreen LobbyScreen"),
            (static () => BlackjackApplication.OpenLobby(new()), "GameScreen LobbyScreen"),
            (BlackjackIAPService.ShowOfflineScreen, "GameScreen"),
        ];
        foreach (var (opening, screens) in cases)
        {
            LeaveTheRoom(game);
            // Happens while the stack is empty, between the old room and the next.
            opening();
            game.Run(seconds: 5);
            Assert.Equal(screens, game.Screens());
        }

        // The first gift was paid by the move after it. This one never gets as far as its screen.
        LeaveTheRoom(game);
        Open(("Free_Chips", "medium"), ("Open_In", "Lobby"));
        game.KillAndRestart();
        game.Play("try Collect", "wait 5");
        // The small gift of 500 and the medium one of 1000, each paid once although the game was
        // killed before the second could be shown.
        Assert.Equal(Start + 500 + 1000, Profile.Credit);
    }

    [Fact]
    public void The_message_that_opens_the_game_only_leads_and_later_ones_wait()
    {
        // Starts the game by hand, so that messages can come after a single frame, while it is
        // still loading.
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Frame();
        // This message opened the game, so its large gift must not be paid; the sum at the end
        // holds just the 500 of the small one.
        Open(("Open_In", "Lobby"), ("Free_Chips", "large"));
        Open(("Free_Chips", "small"));
        game.Play("tap Collect\nwait 3\ntap Table_GardenRoom");
        Assert.Equal(Start + 500, Profile.Credit);
    }

    [Fact]
    public void Chips_that_come_before_any_table_block_nothing()
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Frame();
        // With no table to lay chips on, the task must be finished at once, or whoever awaits it
        // would hang.
        Assert.True(RewardVisualizer.Instance.ShowReward(500, RewardOption.TwoPiles).IsCompletedSuccessfully);
        game.Play("tap Chip_25");
    }

    [Fact]
    public void More_chips_come_for_a_whole_video_and_without_one_after_a_wait()
    {
        // The braces end this game before the second one starts.
        using (var game = new PlayedGame())
        {
            // Closing the video early earns nothing, so the 1000 chips below come from the one
            // that was watched to the end.
            foreach (var ending in new[] { "AdClose", "AdContinue" })
            {
                game.Navigation.Push<AddCoinsScreen>();
                game.Play("tap AdChips", $"tap {ending}", "wait 3");
            }

            Assert.Equal(Start + 1000, Profile.Credit);
            // With videos worth 0 chips, the screen has to offer the free chips instead.
            SDK.RemoteConfig.SetLocalOverrides("""{ "amount_of_coins_per_video": 0 }""");
            game.Navigation.Push<AddCoinsScreen>();
            game.Play("tap FreeChips", "wait 3");
            game.ExpectBackAtTable();
        }

        // The delay keeps adverts from ever being ready during the test, so free chips with a
        // waiting time are the one way left.
        using var offline = HeadlessGame.Start(static setup => setup with
        {
            Arguments = [AdMarket.Delay.Argument, "100000"],
            StartTime = new(2026, 3, 2, 20, 0, 0, TimeSpan.FromHours(-8)),
        });
        GameStart.Begin(offline.Game);
        offline.Play("tap Chip_25");
        BlackjackApplication.Navigation.Push<AddCoinsScreen>();
        offline.Play("tap FreeChips\nwait 2.5");
        BlackjackApplication.Navigation.Push<AddCoinsScreen>();
        // The ten minutes run from the first tap: after 2.5 and 1 seconds about 596 are left,
        // which reads 09:56. The pause of 600 outlasts them, and the second tap pays again.
        offline.Play("wait 1\nexpect TimeLeft 09:56\npause 600\ntap FreeChips");
        Assert.Equal(Start + 1000, Profile.Credit);
    }

    /// <summary>
    /// Grants the gift while the game runs, then makes the game call the server again, as it would
    /// not hear of the gift otherwise.
    /// </summary>
    static void GrantLate(PlayedGame game, string kind, long quantity)
    {
        game.Server.Rewards.Grant(game.Server.Players.All[0], new(kind, quantity));
        SDK.GameServer.ForceReinit();
        game.Run(seconds: 1);
    }

    /// <summary>
    /// Returns in the middle of a move, at the first frame without any screen. The move is not
    /// awaited, and going frame by frame keeps the gap from being missed. The stack must become
    /// empty at some point, or the loop does not end.
    /// </summary>
    static void LeaveTheRoom(PlayedGame game)
    {
        BlackjackApplication.Instance.GoToLastPlayedTable().Forget();
        while (game.Navigation.Stack.Count > 0) game.Headless.Frame();
    }

    /// <summary>
    /// Hands the message straight to the handler that a tapped notification would reach. A key may
    /// appear once in the payload, since ToDictionary throws on a second.
    /// </summary>
    static void Open(params (string Key, object? Value)[] payload) =>
        BlackjackApplication.Instance.PushNotifications.OnPushNotificationOpened(new NotificationData("id", null, payload.ToDictionary()));
}

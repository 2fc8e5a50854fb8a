/*
 * Checks that the reward of a new level reaches the balance the right number of times, and that
 * the table is usable afterwards, whatever interrupts the celebration. Most tests start one level
 * lower with AtLevel, let Celebrate raise the level, and compare Profile.Credit with the balance
 * it returned. Between the two they press buttons, move to another table, reset, destroy the
 * video's window or kill the game. The later tests look at what surrounds a celebration: banner,
 * lobby, quests button and the next round.
 */
using Blackjack;
using Engine;
using KestRune.UI;
using Tests.App;
using Tests.Screens;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

public sealed class LevelUpTests
{
    const int Level = 7;
    const long Reward = 1400;

    /// <summary>
    /// Each row is a list of steps split at the commas. A video watched to its end doubles the
    /// reward, so the balance grows by 2 * 1400 = 2800; closing the video early still pays 1400.
    /// Further presses add nothing.
    /// </summary>
    [Theory]
    [InlineData("tap Claim,try Claim,key Escape,try DoubleChips", 1)]
    [InlineData("key Escape,try Claim", 1)]
    [InlineData("tap DoubleChips,try Claim,try DoubleChips,tap AdContinue", 2)]
    [InlineData("tap DoubleChips,tap AdClose", 1)]
    public void A_reward_is_paid_once_whatever_is_pressed(string steps, int times)
    {
        using var game = AtLevel(Level - 1);
        var before = Celebrate(game);
        game.Play([.. steps.Split(','), "wait 3"]);
        Assert.Equal((before + (times * Reward), 0), (Profile.Credit, Profile.UnclaimedReward));
        Assert.True(game.CanTap("NextTableBanner"));
        game.ExpectBackAtTable();
    }

    /// <summary>
    /// Something else happens while the video runs: a move to another table, which takes the
    /// celebration away, or a popup on top of it. The doubled reward is due in both cases, but the
    /// end of the video must not close the popup, which is why three screens remain in the second
    /// row.
    /// </summary>
    [Theory]
    [InlineData(true, "GameScreen")]
    [InlineData(false, "GameScreen LevelUpReward SimplePopup")]
    public void A_video_that_ends_late_closes_nothing_but_its_own_screen(bool moves, string afterwards)
    {
        using var game = AtLevel(Level - 1);
        var before = Celebrate(game);
        game.Play("tap DoubleChips");
        if (moves) BlackjackApplication.Instance.HandleOpenInTable("Library", openedFromPush: false).Forget();
        else game.Navigation.Push<SimplePopup, SimplePopupIntent>(new());
        game.Play("tap AdContinue", "wait 3");
        Assert.Equal((afterwards, before + (2 * Reward)), (game.Screens(), Profile.Credit));
        game.Play("try Yes", "wait 1");
        game.ExpectBackAtTable();
    }

    [Fact]
    public void A_move_that_closes_the_celebration_pays_its_reward()
    {
        using var game = AtLevel(Level - 1);
        var before = Celebrate(game);
        BlackjackApplication.Instance.HandleOpenInTable("Library", openedFromPush: false).Forget();
        game.Run(seconds: 5);
        Assert.Equal((before + Reward, 0), (Profile.Credit, Profile.UnclaimedReward));
        game.ExpectBackAtTable();
    }

    /// <summary>
    /// The reset falls between the two steps. An unpaid level reward is lost with the old game, but
    /// a video finished after the reset still pays its 1400 on top of the initial balance.
    /// </summary>
    [Theory]
    [InlineData("wait 1", "wait 1", 0)]
    [InlineData("tap DoubleChips", "tap AdClose", 0)]
    [InlineData("tap DoubleChips", "tap AdContinue", Reward)]
    public void Starting_over_takes_back_the_levels_reward_but_not_the_videos_and_only_what_is_paid_is_reported(string before, string after, long paid)
    {
        using var game = AtLevel(Level - 1);
        Celebrate(game);
        // Created after Celebrate, so that it holds only what is reported from here on.
        var events = new EventLog();
        game.Play(before);
        BlackjackApplication.Instance.ResetGame(resetBalance: true);
        game.Play("wait 1", after, "wait 5");
        Assert.Equal(BlackjackConfig.PlayerInitialBalance + paid, Profile.Credit);
        // The fourth word of a level_up line is the amount. The sum must equal what was really
        // paid, so a reward lost to the reset may not appear in it.
        Assert.Equal(paid, events.Lines.Where(line => line.Contains("level_up", StringComparison.Ordinal)).Sum(line => long.Parse(line.Split(' ')[3])));
        game.ExpectBackAtTable();
    }

    [Fact]
    public void A_video_that_vanishes_without_a_word_leaves_the_reward_and_a_way_out()
    {
        using var game = AtLevel(Level - 1);
        var before = Celebrate(game);
        game.Play("tap DoubleChips", "wait 0.1");
        // The window goes without reporting either an end or a close, so the celebration has to
        // get out of its wait by itself within the nine seconds that follow.
        game.Headless.Game.Scenes.Find("AdWindow")!.Destroy();
        game.Run(seconds: 9);
        Assert.Equal(before + Reward, Profile.Credit);
        game.ExpectBackAtTable();
    }

    [Fact]
    public void A_reward_outlives_a_kill_while_its_chips_are_shown()
    {
        using var game = AtLevel(Level - 1);
        var before = Celebrate(game);
        // Half a second after the claim the chips are still on their way, so the reward must be
        // saved before they arrive, or the restart would lose it.
        game.Play("tap Claim", "wait 0.5");
        game.KillAndRestart();
        Assert.Equal(before + Reward, Profile.Credit);
    }

    [Fact]
    public void The_banner_that_follows_a_reward_may_be_asked_for_in_any_frame_of_a_move()
    {
        using var game = AtLevel(Level);
        // Advances the move one frame at a time and asks for the banner in each, to hit moments
        // when the table is only partly set up. The manager itself may be missing in some frames,
        // hence the check.
        for (var move = BlackjackApplication.Instance.GoToLastPlayedTable(); !move.IsCompleted; game.Headless.Frame())
        {
            if (TableBannerManager.Instance.Exists()) TableBannerManager.Instance.ShowNextTableBanner();
        }

        game.Play("tap NextTableBanner", "wait 1");
        game.ExpectBackAtTable();
    }

    [Theory]
    [InlineData(0, "Continue")]
    [InlineData(4, "Claim")]        // less than any chip, so nothing is shown
    public void The_lobby_follows_a_new_table_even_without_chips_to_show(long reward, string button)
    {
        // Level 5 is the one reached here, so its entry carries the reward under test. With 0
        // there is nothing to claim and the button is Continue.
        object[] levels = [new { number = 4, xp = 100 }, new { number = 5, xp = 100, reward }, new { number = 6, xp = 100 }];
        using var game = AtLevel(4, new { levels });
        Celebrate(game);
        game.Play($"tap {button}", "wait 0.5");
        Assert.Equal("GameScreen LobbyScreen", game.Screens());
    }

    [Fact]
    public void The_quests_button_opens_when_their_medal_arrives()
    {
        using var game = AtLevel(2);
        // Shorter than the usual 2.5 seconds, to look before the medal has arrived. Neither the
        // quests button nor Claim may be available until then.
        Celebrate(game, seconds: 2);
        var button = game.Navigation.Stack[0].Object.Find("Quests")!;
        Assert.False(button.Active || game.CanTap("Claim"));
        game.Run(seconds: 3);
        Assert.True(button.Active && game.CanTap("Claim"));
    }

    /// <summary>
    /// One point short of the next level, the first round raises it while auto deal is on. The
    /// cards give a win of 25 by 20 against 19, and the level pays 880, so the balance must be 2500
    /// + 25 + 880 = 3405. A further stake behind the offer would leave 25 less.
    /// </summary>
    [Fact]
    public void Auto_deal_stakes_nothing_behind_the_offer_of_a_new_table()
    {
        using var game = AtLevel(4, arguments: ["--debug", "--cards", "10,10,10,9"]);
        Profile.XP = Profile.LevelData!.XPPerLevel - 1;
        var events = new EventLog();
        game.Play("tap Chip_25", "tap AutoDeal", "tap Stand", "tap Claim", "wait 2.3");
        Assert.Empty(events.Of("Settings_AutoDeal_Off"));
        Assert.False(game.CanTap("Table_Library"));
        game.Play("tap Table_Library", "wait 2");
        Assert.Equal(("Library", 2500 + 25 + 880), (Profile.LastPlayedTableId, Profile.Credit));
        game.ExpectBackAtTable();
    }

    [Fact]
    public void No_round_begins_while_the_chips_of_a_level_fall()
    {
        using var game = AtLevel(4, arguments: ["--debug", "--cards", "10,10,10,9"]);
        Profile.XP = Profile.LevelData!.XPPerLevel - 1;
        game.Play("tap Chip_25", "tap Deal", "tap Stand");
        while (game.Screens() == "GameScreen") game.Headless.Frame();
        game.Play("key Escape", "wait 1"); // the cards are still being cleared away at first
        Assert.False(game.CanTap("Deal"));
    }

    /// <summary>Plays a level-up on the screen. Returns the balance without its reward.</summary>
    static long Celebrate(PlayedGame game, double seconds = 2.5)
    {
        // One point below the limit, so the 5 points earned next are sure to pass it.
        Profile.XP = Profile.LevelData!.XPPerLevel - 1;
        Profile.EarnXp(5);
        GameHost.Current.ShowExperience();
        game.Run(seconds);
        // The balance is read while the reward is still unclaimed. A longer run could let it be
        // paid first, and comparisons with this value would then be wrong.
        return Profile.Credit;
    }
}

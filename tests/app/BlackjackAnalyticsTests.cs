/*
 * Calls an analytics component directly and compares what it reports, line by line, with exact
 * text collected by EventLog. The game is started before the log and the component are made. The
 * constructor then puts the component into the scene, gives the profile 4 chips and empties the
 * log, so that earlier reports don't count in the comparisons.
 */
using Blackjack;
using Engine;
using Xunit;
using static Blackjack.BlackjackGame.GameResult;

namespace Tests.App;

public sealed class BlackjackAnalyticsTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly EventLog events = new();
    readonly BlackjackAnalytics analytics = new();

    public BlackjackAnalyticsTests()
    {
        SceneObject.Create("Analytics", analytics);
        GameHost.Current.PlayerProfile = new PlayerProfile { Credit = 4 };
        events.Lines.Clear();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The reason and the details are worked out apart: LoseInsured alone is a draw with
    /// insurance_win, since the insurance makes up for the hand. Two results put split_ in front
    /// and join their names, so Win and Lose with insurance become split_win_lose_insured.
    /// </summary>
    [Theory]
    [InlineData("win", "split_win_lose_insured", true, Win, Lose)]
    [InlineData("draw", "insurance_win", true, LoseInsured)]
    [InlineData("draw", "draw_insured", true, Draw)]
    [InlineData("draw", "split_draw_lose_bust", false, Draw, LoseBust)]
    [InlineData("lose", "lose_bust", false, LoseBust)]
    [InlineData("win", "win_blackjack", false, WinBlackjack)]
    public void How_a_round_ended(string reason, string details, bool insured, params BlackjackGame.GameResult[] results)
    {
        analytics.LogGameEnd(results, insured, mercyActivated: false);
        Assert.Equal([$"Game_End Game_Screen reason {reason} details={details} mercy_activated=False"], events.Lines);
    }

    [Fact]
    public void Some_numbers_of_rounds_and_levels_are_worth_an_event_of_their_own()
    {
        // Being a multiple of 250 isn't enough for an event: 4750 gives one, while 250 and 5250,
        // like 1 and 501, give none.
        foreach (var games in new[] { 1, 3, 100, 250, 500, 501, 4750, 5000, 5250 })
        {
            GameHost.Current.PlayerProfile!.TotalGameCount = games;
            analytics.LogNumberCompletedGames();
        }

        // Level 28 is reported twice, once in general and once under its own name; level 29 only
        // in general.
        analytics.LogLevelUp(28, 900);
        analytics.LogLevelUp(29, 900);
        Assert.Equal(
            [
                "GameComplete_3", "GameComplete_100", "GameComplete_500", "GameComplete_4750", "GameComplete_5000",
                "Level_Up level=28 balance=900", "LevelUp_28 level=28 balance=900", "Level_Up level=29 balance=900",
            ],
            events.Lines);
    }

    [Fact]
    public void Too_few_chips_are_reported_with_the_smallest_bet_of_the_table()
    {
        GameHost.Current.TableConfig = BlackjackConfig.GetRegularTableConfig("GardenRoom");
        analytics.LogCreditLimit();
        analytics.LogOutOfChips();
        // This table brings no minimum bet into the event, and EventLog leaves out values that are
        // null.
        GameHost.Current.TableConfig = new DailyChallengeTableConfig();
        analytics.LogOutOfChips();
        Assert.Equal(
            [
                "Currency_Balance Game_Screen balance 4 type=lower_limit current_minimum_bet =5",
                "OutOfChips balance 4 current_minimum_bet =5",
                "OutOfChips balance 4",
            ],
            events.Lines);
    }
}

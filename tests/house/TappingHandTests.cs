/*
 * Drives the game with a simulated hand that keeps pressing one spot, and measures in game seconds
 * how long a control stands there before it goes away. The timing tests deal fixed cards, take a
 * place from a scripted tap or from a control found on screen, and hand it to SecondsUntilPressed.
 * The result must lie in a window that starts at the expected delay. One test takes no time and
 * instead checks that a button keeps its position until a costly one can be tapped.
 */
using System.Numerics;
using Blackjack;
using Blackjack.DailyChallenges;
using Tests.Challenges;
using Tests.Screens;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

public sealed class TappingHandTests
{
    const double Every = 0.2;
    const double Never = double.PositiveInfinity;

    /// <summary>
    /// Cards go to player and dealer in turn, so 8,6,8,10 is a pair of eights against 16. After the
    /// split both hands get a 3, and Double comes twice, the second time to be pressed only after
    /// 1.5 seconds.
    /// </summary>
    [Theory]
    [InlineData(900, "10,10,9,7", "tap Chip_25,tap Deal", "Stand", "Deal", 0.5)]
    [InlineData(1600, "10,A,6,7", "tap Chip_25,tap Deal", "InsureNo", "Stand", 0.5)]
    [InlineData(1600, "2,6,2,10,2,2", "tap Chip_25,tap Deal", "Hit", "Hit", 0)]
    [InlineData(1600, "8,6,8,10,3,3,9,9", "tap Chip_25,tap Deal,tap Split", "Double", "Double", 1.5)]
    [InlineData(1600, "10,6,6,10,10,5,A,3,9", "tap Chip_25,tap AutoDeal", "Hit", "InsureYes", 1.5)]
    [InlineData(900, "", "tap DailyChallenge", "GotIt", "Play", 2)] // the page turns for half a second
    [InlineData(1600, "", "", "Chip_250", "Buy6", Never)]
    public void A_hand_that_taps_on_presses_what_comes_there_once_it_can_mean_it_but_buys_nothing(
        int width, string cards, string before, string control, string next, double stands)
    {
        using var game = AtLevel(20, arguments: ["--debug", "--cards", cards]);
        game.Headless.Resize(width, 2500 - width);
        game.Play(["wait 1", .. before.Split(','), "wait 1", $"tap {control}"]);
        game.Hurry(seconds: 1, secondsPerFrame: 1); // Taps may go unseen while a screen is made.
        var stood = SecondsUntilPressed(game, game.Headless.Game.Input.Pointer, next);
        // A delay of 0.5 allows 0.5 to 0.75, which is one gap between presses and a few frames.
        // With Never both bounds are infinite, so Buy6 must outlast the whole measurement.
        Assert.InRange(stood, stands, stands + Every + 0.05);
    }

    [Fact]
    public void A_press_at_another_place_counts_at_once()
    {
        using var game = AtLevel(20, arguments: ["--debug", "--cards", "10,10,9,7,10,10,9,7,10,10,9,7"]);
        var input = game.Headless.Game.Input;
        game.Play("tap Chip_25", "wait 1", "tap Deal");
        var deal = input.Pointer;
        game.Play("tap Stand");
        var stand = input.Pointer;
        for (var round = 0; round < 2; round++)
        {
            Assert.InRange(SecondsUntilPressed(game, deal, "Deal"), 0, Every + 0.05);
            Assert.InRange(SecondsUntilPressed(game, stand, "Stand"), 0, Every + 0.05);
        }
    }

    [Theory]
    [InlineData("Double")]
    [InlineData("Split")]
    public void A_hand_that_taps_ahead_where_only_one_decision_comes_gets_it_at_once(string decision)
    {
        using var game = AtLevel(20, arguments: ["--debug", "--cards", "8,10,8,7,8,10,8,7"]);
        game.Play("tap Chip_25", "tap Deal", "wait 4");
        var canvases = game.Headless.Game.Canvases;
        // Both rounds have the same cards, so the place found in the first is where the decision
        // comes again in the second.
        var place = canvases.VisibleMiddle(canvases.FindControl(decision)!)!.Value;
        game.Play("tap Stand", "tap Deal", "wait 1");
        Assert.InRange(SecondsUntilPressed(game, place, decision), 0, Every + 0.05);
    }

    [Theory]
    [InlineData("StopAutoDeal", "5,10,6,7", "tap AutoDeal", "Double")]
    [InlineData("StopAutoDeal", "9,A,9,9", "tap AutoDeal,tap InsureYes", "Split")] // the lost insurance is announced in between
    [InlineData("Hint", "8,A,8,7", "tap Deal,wait 5,tap InsureNo", "Split")]
    public void Who_reaches_for_a_button_in_a_tall_window_finds_no_costly_one_in_its_place(string button, string cards, string steps, string costly)
    {
        using var game = AtLevel(20, arguments: ["--debug", "--cards", cards]);
        game.Headless.Resize(900, 1600);
        game.Play("wait 1", "tap Chip_25");
        // Equal positions count once in a set, so the final check demands that the button was seen
        // and stood at one exact place whenever it was looked at.
        var places = new HashSet<Vector3>();
        foreach (var step in steps.Split(','))
        {
            Look();
            game.Play(step);
        }

        while (!game.CanTap(costly))
        {
            Look();
            game.Headless.Frame();
        }

        Look();
        Assert.Single(places);

        void Look()
        {
            if (game.Headless.Game.Canvases.FindControl(button) is { } control) places.Add(control.Transform.Position);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)] // begins to tap ahead
    public void A_hand_that_taps_on_answers_the_next_question_once_there_was_time_to_read_it(double pause)
    {
        using var player = new ChallengePlayer();
        var input = player.Played.Headless.Game.Input;
        player.Enter();
        player.Do("tap Play");
        player.Answer();
        player.Do($"wait {pause}");
        Assert.InRange(SecondsUntilPressed(player.Played, input.Pointer, "Hit"), 1.5, 1.5 + (2 * Every));
    }

    /// <summary>How long a control has been there when a hand that taps at one place presses it.</summary>
    static double SecondsUntilPressed(PlayedGame game, Vector2 place, string control)
    {
        var (input, clock) = (game.Headless.Game.Input, game.Headless.Game.Clock);
        var came = Never;
        for (var end = clock.GameSeconds + 15; clock.GameSeconds < end;)
        {
            input.MovePointer(place);
            input.PressPointer();
            game.Headless.Frame();
            input.ReleasePointer();
            for (var pause = clock.GameSeconds + Every; clock.GameSeconds < pause;)
            {
                game.Headless.Frame();
                // A press is known only by its effect: the control was there in an earlier frame
                // and is gone now. First seen at 3.0 and missing at 3.5 gives 0.5.
                if (game.Headless.Game.Scenes.Find(control) is { ActiveInTree: true }) came = Math.Min(came, clock.GameSeconds);
                else if (came < Never) return clock.GameSeconds - came;
            }
        }

        // Never may only be returned for a control that is there and could be tapped, not for one
        // that failed to appear.
        game.Run(seconds: 1);
        Assert.True(game.CanTap(control));
        return Never;
    }
}

using System.Numerics;
using Blackjack;
using Tests.Screens;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

public sealed class TappingHandTests
{
    [Theory]
    [InlineData(1600, "10,10,9,7", "", "Chip_250", "Buy6")]
    [InlineData(900, "10,10,9,7,10,10,9,7", "tap Chip_25,tap Deal", "Stand", "Deal")]
    [InlineData(1600, "10,A,6,7", "tap Chip_25,tap Deal", "InsureNo", "Stand")]
    [InlineData(1600, "8,6,8,10,3,3,9,9", "tap Chip_25,tap Deal,tap Split", "Double", "Double")]
    [InlineData(900, "10,10,9,7", "tap DailyChallenge", "GotIt", "Play")]
    public void What_comes_under_a_tapping_hand_takes_no_press_until_the_tapping_pauses(
        int width, string cards, string before, string control, string below)
    {
        using var game = AtLevel(20, arguments: ["--debug", "--cards", cards]);
        game.Headless.Resize(width, 2500 - width);
        game.Play(["wait 1", .. before.Split(','), "wait 1", $"tap {control}"]);
        Tap(game, game.Headless.Game.Input.Pointer, times: 20, every: 0.2);
        game.Run(seconds: 1);
        Assert.True(game.CanTap(below));
        game.Play($"tap {below}", "wait 1");
        Assert.False(game.CanTap(below));
    }

    [Fact]
    public void A_quick_hand_need_not_pause_for_what_it_awaits()
    {
        using var game = AtLevel(20, arguments: ["--debug", "--cards", "2,6,2,10,2,2,2,2,2,2"]);
        var input = game.Headless.Game.Input;
        game.Play("tap Chip_25", "wait 1", "tap Deal");
        var deal = input.Pointer;
        game.Play("tap Hit");
        Tap(game, input.Pointer, times: 8, every: 0.4);
        Assert.InRange(game.Headless.Game.Scenes.All<HandView>().Max(static hand => hand.Cards.Count), 5, 7);

        game.Play("tap Stand", "wait 0.6");
        Tap(game, deal, times: 40, every: 0.3);
        Assert.Equal(2, GameStatistics.Instance.SessionGameCount);
    }

    static void Tap(PlayedGame game, Vector2 place, int times, double every)
    {
        var input = game.Headless.Game.Input;
        for (var taps = 0; taps < times; taps++)
        {
            game.Run(every);
            input.MovePointer(place);
            input.PressPointer();
            game.Headless.Frame();
            input.ReleasePointer();
            game.Headless.Frame();
        }
    }
}

using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

public sealed class TappingHandTests
{
    [Theory]
    [InlineData(1600, "10,10,9,7", "", "Chip_250", "Buy6")]
    [InlineData(900, "10,10,9,7,10,10,9,7", "tap Chip_25,tap Deal", "Stand", "Deal")]
    [InlineData(1600, "10,A,6,7", "tap Chip_25,tap Deal", "InsureNo", "Stand")]
    [InlineData(900, "10,10,9,7", "tap DailyChallenge", "GotIt", "Play")]
    public void What_comes_under_a_tapping_hand_takes_no_press_until_the_tapping_pauses(
        int width, string cards, string before, string control, string below)
    {
        using var game = AtLevel(20, arguments: ["--debug", "--cards", cards]);
        game.Headless.Resize(width, 2500 - width);
        game.Play(["wait 1", .. before.Split(','), "wait 1", $"tap {control}"]);
        var input = game.Headless.Game.Input;
        var place = input.Pointer;
        for (var taps = 0; taps < 20; taps++)
        {
            game.Run(seconds: 0.2);
            input.MovePointer(place);
            input.PressPointer();
            game.Headless.Frame();
            input.ReleasePointer();
            game.Headless.Frame();
        }

        game.Run(seconds: 1);
        Assert.True(game.CanTap(below));
        game.Play($"tap {below}", "wait 1");
        Assert.False(game.CanTap(below));
    }
}

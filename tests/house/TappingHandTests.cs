using Blackjack;
using Tests.Challenges;
using Xunit;
using static Tests.House.HouseGuest;

namespace Tests.House;

public sealed class TappingHandTests
{
    [Theory]
    [InlineData(1600, "", "Chip_250", "Buy6")]
    [InlineData(900, "tap Chip_25,tap Deal", "Stand", "Deal")]
    [InlineData(900, "tap DailyChallenge", "GotIt", "Play")]
    public void What_comes_under_a_tapping_hand_takes_no_press_until_the_tapping_pauses(int width, string before, string control, string below)
    {
        using var game = AtLevel(20, arguments: ["--debug", "--cards", "10,10,9,7,10,10,9,7"]);
        game.Headless.Resize(width, 2500 - width);
        Profile.Credit = 2525;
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

        Assert.Equal((false, false, true), (game.CanTap("StoreBuy"), BlackjackApplication.IsInRound, ChallengePlayer.Progress.NotAttemptedAnyChallengeYet));
        game.Play("wait 1", $"try {below}", "wait 1");
        Assert.True(game.CanTap("StoreBuy") || BlackjackApplication.IsInRound || !ChallengePlayer.Progress.NotAttemptedAnyChallengeYet);
    }
}

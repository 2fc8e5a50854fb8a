/*
 * Plays the table through scripted taps and checks what is left on it. StateAfter taps on for a
 * stretch of game time and writes the objects in the scenes into a text, so that two runs compare
 * as strings. The other test lays a large bet on stacked cards and counts the chips shown.
 */
using System.Globalization;
using System.Text;
using Blackjack;
using Engine;
using Xunit;

namespace Tests.Table;

public sealed class TablePlayTests
{
    [Fact]
    public void Ten_minutes_of_play_end_the_same_way_twice()
    {
        var first = StateAfter(minutes: 10);
        Assert.Equal(first, StateAfter(minutes: 10));
        Assert.NotEqual(first, StateAfter(minutes: 1));
    }

    [Fact]
    public void A_large_doubled_bet_is_paid_without_a_tower()
    {
        // Cards go out in turn: 5 and 6 make 11 against 10 and 7, and the double draws 10 for a
        // winning 21.
        using var game = HeadlessGame.Start(setup => setup with { Arguments = ["--cards", "5,10,6,7,10"] });
        Undisturbed.Begin(game.Game);
        game.Play("tap Chip_250");
        BlackjackApplication.Instance.AddChips(100_000, RewardOption.TwoPiles, visualize: false);
        game.Play(string.Join('\n', Enumerable.Repeat("tap Chip_250", 24).Append("tap Deal").Append("tap Double")));
        game.Run(seconds: 0.5);
        var stacks = game.Game.Scenes.All<ChipStack>().Where(static stack => stack.Chips.Count > 0);
        // The 25 taps lay 6,250, doubled to 12,500, yet no stack has more than 20 active chips.
        Assert.Equal([20, 20, 20, 20], stacks.Select(static stack => stack.Chips.Count(static chip => chip.Object.Active)));
    }

    static string StateAfter(int minutes)
    {
        using var game = HeadlessGame.Start();
        Undisturbed.Begin(game.Game);
        for (var step = 0; game.Game.Clock.SinceStart.TotalMinutes < minutes; step++)
        {
            string[] taps = ["Chip_25", "Deal", "Split", "Double", "Hit", "Stand", "InsureNo", "Claim"];
            // Steps of 5 through 8 names reach each of them once in 8 turns: 0, 5, 2, 7, 4, 1, 6,
            // 3.
            game.Play($"try {taps[step * 5 % taps.Length]}");
            game.Run(seconds: 0.3);
        }

        Assert.Empty(game.Errors());
        var state = new StringBuilder();
        foreach (var thing in game.Game.Scenes.All<Component>(alsoInactive: true).Select(part => part.Object).Distinct())
        {
            state.Append(CultureInfo.InvariantCulture, $"{thing.Name} {thing.ActiveInTree} {thing.Transform.World}\n");
        }

        // Nothing may be left behind from one round to the next.
        Assert.InRange(state.Length, 1, 400_000);
        return state.ToString();
    }
}

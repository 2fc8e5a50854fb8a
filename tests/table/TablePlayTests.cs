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

    static string StateAfter(int minutes)
    {
        using var game = HeadlessGame.Start();
        Undisturbed.Begin(game.Game);
        for (var step = 0; game.Game.Clock.SinceStart.TotalMinutes < minutes; step++)
        {
            string[] taps = ["Chip_25", "Deal", "Split", "Double", "Hit", "Stand", "InsureNo", "Claim"];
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

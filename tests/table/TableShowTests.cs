/*
 * Lets the table run for minutes of game time after GameStart.Begin, with no taps from the test,
 * and compares the resulting scenes as text. StateAfter also demands that the run leaves no
 * reported lines.
 */
using System.Globalization;
using System.Text;
using Blackjack;
using Engine;
using Xunit;

namespace Tests.Table;

public sealed class TableShowTests
{
    [Fact]
    public void Ten_minutes_of_play_end_the_same_way_twice()
    {
        var first = StateAfter(minutes: 10);
        Assert.Equal(first, StateAfter(minutes: 10));
        // Without this, a state text that never changed would pass the comparison above.
        Assert.NotEqual(first, StateAfter(minutes: 1));
    }

    static string StateAfter(int minutes)
    {
        using var game = HeadlessGame.Start();
        GameStart.Begin(game.Game);
        game.Run(minutes * 60);
        Assert.Empty(game.Lines);

        var state = new StringBuilder();
        foreach (var thing in game.Game.Scenes.All<Component>(alsoInactive: true).Select(part => part.Object).Distinct())
        {
            state.Append(CultureInfo.InvariantCulture, $"{thing.Name} {thing.ActiveInTree} {thing.Transform.World}\n");
        }

        // Nothing may be left behind from one round to the next.
        Assert.InRange(state.Length, 1, 200_000);
        return state.ToString();
    }
}

/*
 * Plays forty rounds while random parts of the hands are destroyed, and checks that the table
 * never gets stuck. The seed is fixed, so the random choices come in the same sequence at each
 * run.
 */
using Blackjack;
using Engine;
using Xunit;

namespace Tests.Table;

public sealed class BrokenTableTests
{
    [Fact]
    public void Rounds_go_on_though_things_vanish_from_the_table_in_the_middle_of_every_step()
    {
        const int Rounds = 40;
        using var game = HeadlessGame.Start();
        Undisturbed.Begin(game.Game);
        game.Play("tap Chip_25");
        var chance = new Random(1);
        // Two hours of game time are the limit, so a stuck table fails instead of looping for
        // ever.
        for (var end = game.Game.Clock.SinceStart + TimeSpan.FromHours(2); GameStatistics.Instance.SessionGameCount < Rounds;)
        {
            Assert.True(game.Game.Clock.SinceStart < end, "The table has stopped.");
            foreach (var control in new[] { "Claim", "FreeChips", "Close", "InsureYes", "Split", "Double", "Hit", "Stand", "Deal", "Chip_25" })
            {
                // Each control is tried whether or not it is on offer, so the loop need not know
                // the round's step.
                game.Play($"try {control}");
            }

            game.Run(seconds: chance.NextDouble());

            var things = game.Game.Scenes.All<HandView>().SelectMany(hand => hand.Object.GetBelow<Component>()).ToList();
            if (things.Count > 0) things[chance.Next(things.Count)].Object.Destroy();
        }

        // Without a logged exception the destruction would have disturbed nothing, and the test
        // would prove little.
        Assert.Contains(game.Lines, line => line.Kind == JournalKind.Exception);
    }
}

/*
 * Checks the playing advice, the odds of the dealer's play and the making of the chart data. The
 * advice test asks BlackjackBasicStrategy about hands written as text, the second one feeds
 * DealerPlay a shoe of nothing but aces, and the last writes charts to a temporary folder and
 * reads the result back.
 */
using Blackjack;
using Engine;
using Xunit;

namespace Tests.Table;

public sealed class StrategyTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("10 6", "10", StrategyResult.Hit)]
    [InlineData("10 2 4", "6", StrategyResult.Stand)]
    [InlineData("K Q", "6", StrategyResult.Stand)]
    [InlineData("5 5", "9", StrategyResult.DoubleOrHit)]
    [InlineData("8 8", "A", StrategyResult.Split)]
    [InlineData("8 8", "10", StrategyResult.Hit, false)]
    [InlineData("A A", "6", StrategyResult.DoubleOrHit, false)]
    [InlineData("A 7", "2", StrategyResult.Stand)]
    [InlineData("A 7", "2", StrategyResult.DoubleOrStand, true, true)]
    [InlineData("6 5", "A", StrategyResult.Hit)]
    [InlineData("6 5", "A", StrategyResult.DoubleOrHit, true, false, 2)]
    [InlineData("6 5", "A", StrategyResult.Hit, true, false, 1)]       // only two decks have charts of their own
    [InlineData("7 7 7", "10", StrategyResult.Stand)]
    [InlineData("7 7 8", "10", StrategyResult.Unknown)]
    [InlineData("7", "10", StrategyResult.Unknown)]
    public void Advice(string player, string dealer, StrategyResult advice, bool splitAllowed = true, bool hitsSoft17 = false, int decks = 6)
    {
        var strategy = new BlackjackBasicStrategy();
        Assert.Equal(advice, strategy.GetSolution(decks, Hands.Of(dealer), Hands.Of(player), hitsSoft17, splitAllowed));
        // Advice leaves no line in the journal, not even when the answer is Unknown, as for a
        // single card or for 22.
        Assert.Empty(game.Lines);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]      // a second ace makes 18
    public void The_calculators_dealer_draws_to_a_six_and_an_ace_only_where_soft_17_is_hit(bool hitsSoft17, double standingOn18Pays)
    {
        var onlyAces = new Shoe(decks: 1);
        for (var value = 2; value <= 10; value++)
        {
            while (onlyAces[value] > 0) onlyAces.Take(value);
        }

        // Six and ace make a soft 17. A dealer who stands there loses to 18, which pays 1; one who
        // hits draws another ace, reaches 18 and ties, which pays 0.
        Assert.Equal(standingOn18Pays, new DealerPlay(onlyAces, upCard: 6, hitsSoft17).Pays(18));
    }

    [Fact]
    public void A_chart_may_come_from_any_system_and_only_what_differs_on_soft_17_is_kept()
    {
        const string standing = "/// two rows\r\n//soft\r\n 18: s|Ds|Ds|Ds|Ds| s| s| h| h| h\r\n//split\r\n  A: P|P|P|P|P|P|P|P|P|Ph\r\n";
        // Differs from the first chart in one cell, 18 against a two, and in its line ends. So the
        // result must hold a single "hit17" entry, with the 4 that stands for Ds, and no second
        // copy of the cells that agree.
        var hitting = standing.Replace("s|Ds|Ds|Ds|Ds", "Ds|Ds|Ds|Ds|Ds").Replace("\r\n", "\n");
        var folder = Directory.CreateTempSubdirectory("charts-").FullName;
        var creator = new HintDataCreator(folder, Assert.Fail) { StandSoft17 = standing, HitSoft17 = hitting };
        creator.Generate();

        var text = File.ReadAllText(creator.ResultFile);
        Assert.StartsWith("""{"Soft.18.2":1,"Soft.18.3":4,""", text);
        Assert.EndsWith("""
            "Split.A.A":6,"hit17.Soft.18.2":4}
            """, text);
        Directory.Delete(folder, recursive: true);
    }
}

/*
 * Times a million simulated rounds, then compares the house edge of ten million rounds with the
 * one calculated from the best chart. All runs share the same rules, or the two edges could not be
 * compared.
 */
using System.Diagnostics;

namespace Tests.Bench;

/// <summary>How fast rounds can be played, and whether the house keeps what the strategy charts promise.</summary>
public sealed class RulesBenchmark : IBenchmark
{
    static readonly TableRules rules = new(Decks: 6, DealerHitsSoft17: false);

    public IEnumerable<Figure> Measure()
    {
        var resources = Path.Combine(AppContext.BaseDirectory, "resources");
        // An untimed run first, so that compiling the code doesn't count in the speed.
        HouseEdge.Play(resources, rules, rounds: 1_000_000, tables: 1);
        var watch = Stopwatch.StartNew();
        HouseEdge.Play(resources, rules, rounds: 1_000_000, tables: 1);
        yield return new("rounds_per_second", Math.Round(1_000_000 / watch.Elapsed.TotalSeconds), "rounds/s");

        yield return new("house_edge_6_decks", 100 * HouseEdge.Play(resources, rules, rounds: 10_000_000, tables: 10), "%");
        var calculator = new StrategyCalculator(rules);
        yield return new("house_edge_predicted", 100 * calculator.HouseEdge(calculator.BestChart()), "%");
    }
}

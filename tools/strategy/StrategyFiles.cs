/*
 * Solves the game for each deck count under both soft 17 rules, prints the charts, and has a
 * HintDataCreator turn each pair into one JSON file in the resources folder.
 */
using System.Globalization;

/// <summary>Works out the charts and the tables that the game reads.</summary>
public static class StrategyFiles
{
    /// <summary>Six decks stand for four and eight too.</summary>
    static readonly (int Decks, string Name)[] shoes = [(2, "BasicStrategy_2"), (6, "BasicStrategy_468")];

    public static void Write(string resources)
    {
        var folder = Directory.CreateTempSubdirectory("strategy-").FullName;
        foreach (var (decks, name) in shoes)
        {
            var creator = new HintDataCreator(folder, Console.Error.WriteLine)
            {
                StandSoft17 = WorkOut(new TableRules(decks, DealerHitsSoft17: false)),
                HitSoft17 = WorkOut(new TableRules(decks, DealerHitsSoft17: true)),
            };
            creator.Generate();
            // Must follow Generate and come before the folder is deleted; a file left by an
            // earlier run is replaced.
            File.Move(creator.ResultFile, Path.Combine(resources, name + ".json"), overwrite: true);
        }

        Directory.Delete(folder, recursive: true);
    }

    static string WorkOut(TableRules rules)
    {
        var calculator = new StrategyCalculator(rules);
        var chart = calculator.BestChart();
        // P3 multiplies by 100 and keeps three decimals, so 0.00456 reads 0.456 %, whatever the
        // machine's culture.
        var edge = calculator.HouseEdge(chart).ToString("P3", CultureInfo.InvariantCulture);
        var text = chart.ToText($"{rules}. The house keeps {edge}.");
        Console.WriteLine(text);
        return text;
    }
}

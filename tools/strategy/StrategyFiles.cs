using System.Globalization;

/// <summary>Works out the charts and the tables that the game reads.</summary>
public static class StrategyFiles
{
    /// <summary>Each table serves all shoes of its kind; six decks stand for four and eight too.</summary>
    static readonly (int Decks, string Name)[] shoes = [(2, "BasicStrategy_2"), (6, "BasicStrategy_468")];

    public static void Write(string resourceFolder)
    {
        foreach (var (decks, name) in shoes)
        {
            var creator = new HintDataCreator(Path.Combine(Path.GetTempPath(), name), Console.Error.WriteLine)
            {
                StandSoft17 = Work(new TableRules(decks, DealerHitsSoft17: false)),
                HitSoft17 = Work(new TableRules(decks, DealerHitsSoft17: true)),
            };
            creator.Generate();
            File.Move(creator.ResultFile, Path.Combine(resourceFolder, name + ".json"), overwrite: true);
        }
    }

    static string Work(TableRules rules)
    {
        var calculator = new StrategyCalculator(rules);
        var chart = calculator.BestChart();
        var edge = calculator.HouseEdge(chart).ToString("P3", CultureInfo.InvariantCulture);
        var title = $"{rules.Decks} decks, the dealer {(rules.DealerHitsSoft17 ? "hits" : "stands on")} soft 17. The house keeps {edge}.";
        var text = chart.ToText(title);
        Console.WriteLine(text);
        return text;
    }
}

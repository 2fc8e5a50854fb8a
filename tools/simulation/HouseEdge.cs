using Blackjack;

/// <summary>What the house keeps of each chip bet, found by playing.</summary>
public static class HouseEdge
{
    const long Bet = 100;

    /// <summary>Plays by the charts, at several tables side by side, without the help that losing players get.</summary>
    public static double Play(string resources, TableRules rules, int rounds, int tables)
    {
        var won = Enumerable.Range(1, tables).AsParallel().Sum(seed => PlayAtOneTable(resources, rules, rounds / tables, seed));
        return -(double)won / (Bet * rounds);
    }

    static long PlayAtOneTable(string resources, TableRules rules, int rounds, int seed)
    {
        using var table = new SimulatedTable(resources, seed);
        table.Profile.Credit = long.MaxValue / 2;
        table.Settings.DealerHitSoft17 = rules.DealerHitsSoft17;
        table.SitDownAt(new RegularGameTableConfig { NumberOfDecks = rules.Decks, BlackjackPayout = new(3, 2), InsurancePayout = new(2, 1) });
        table.Game.SetMercyDebugMode(MercyMechanic.DebugMode.ForceDisable);

        var won = 0L;
        for (var i = 0; i < rounds; i++) won += table.PlayRound(Bet);
        return won;
    }
}

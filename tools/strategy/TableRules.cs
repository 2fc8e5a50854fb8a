/// <summary>What the best play depends on. Everything else is the same at every table of ours.</summary>
public sealed record TableRules(int Decks, bool DealerHitsSoft17)
{
    public static IEnumerable<TableRules> All => [new(2, false), new(2, true), new(6, false), new(6, true)];

    public override string ToString() => $"{Decks} decks, the dealer {(DealerHitsSoft17 ? "hits" : "stands on")} soft 17";
}

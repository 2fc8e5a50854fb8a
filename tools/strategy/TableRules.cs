/// <summary>What the best play depends on. Everything else is the same at every table of ours.</summary>
public sealed record TableRules(int Decks, bool DealerHitsSoft17);

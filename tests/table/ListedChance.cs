using Engine;

namespace Tests.Table;

/// <summary>Luck that a test decides: always the same part, and the places in the order given, then the last of them again.</summary>
sealed class ListedChance(double part, params int[] places) : Chance(1)
{
    int next;

    public override double Part() => part;

    public override int Int(int start, int end) => Math.Clamp(places[Math.Min(next++, places.Length - 1)], start, end - 1);
}

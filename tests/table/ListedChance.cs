using Engine;

namespace Tests.Table;

/// <summary>Random numbers that a test chooses: the listed ones in order, then the last one again and again.</summary>
sealed class ListedChance(params int[] places) : Chance(1)
{
    int next;

    public override int Int(int start, int end) => Math.Clamp(places[Math.Min(next++, places.Length - 1)], start, end - 1);
}

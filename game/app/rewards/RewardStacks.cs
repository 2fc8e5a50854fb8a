namespace Blackjack;

/// <summary>Breaks an amount into stacks of chips: as few as it takes, then smaller ones until it looks like enough.</summary>
public static class RewardStacks
{
    public const int HighestStack = 20;
    const int MostChips = 100;

    /// <summary>The largest chips first. What no chip can show is left out.</summary>
    /// <param name="ladder">The values of all chips, the smallest first.</param>
    public static IEnumerable<Stack> Of(long reward, int totalChipCount, IEnumerable<long> ladder)
    {
        var values = ladder.Where(value => value <= reward).Reverse().ToArray();
        var sizes = new int[values.Length];
        Fill(values, sizes, from: 0, reward);
        while (sizes.Sum() < Math.Min(totalChipCount, MostChips) && Array.FindIndex(sizes, static size => size > 0) is >= 0 and var largest)
        {
            var split = sizes.ToArray();
            split[largest]--;
            if (Fill(values, split, from: largest + 1, values[largest]) > 0) break;
            sizes = split;
        }

        return values.Zip(sizes, static (value, size) => new Stack(value, size)).Where(static stack => stack.Size > 0);
    }

    /// <summary>Returns the amount that did not fit.</summary>
    static long Fill(long[] values, int[] sizes, int from, long amount)
    {
        for (var i = from; i < values.Length; i++)
        {
            var added = (int)Math.Min(HighestStack - sizes[i], amount / values[i]);
            sizes[i] += added;
            amount -= added * values[i];
        }

        return amount;
    }

    public readonly record struct Stack(long Value, int Size);
}

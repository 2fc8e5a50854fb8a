namespace Blackjack;

/// <summary>Pays amounts with the chips that are on offer.</summary>
public static class ChipAmounts
{
    /// <summary>
    /// The chips that make up an amount, the largest first. They add up to it where that is possible; a rest below the smallest
    /// chip is left out, but there is always one chip.
    /// </summary>
    /// <param name="amount">The amount to pay.</param>
    /// <param name="values">The values of the chips on offer, ascending.</param>
    public static List<long> Pay(long amount, IReadOnlyList<long> values)
    {
        var least = values[0];
        var paid = new List<long>();

        // Where the smallest chip is 10 or 100, a quarter chip is the only way to an amount that those cannot reach.
        if (amount % least != 0 && values.FirstOrDefault(value => value <= amount && (amount - value) % least == 0) is > 0 and var odd)
        {
            paid.Add(odd);
            amount -= odd;
        }

        for (var i = values.Count - 1; i >= 0; i--)
        {
            if (values[i] % least != 0) continue;
            for (; amount >= values[i]; amount -= values[i]) paid.Add(values[i]);
        }

        if (paid.Count == 0) paid.Add(least);
        paid.Sort(static (one, other) => other.CompareTo(one));
        return paid;
    }
}

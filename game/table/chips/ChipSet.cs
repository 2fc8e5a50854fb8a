using Engine;

namespace Blackjack;

/// <summary>One design of chips, in tiers of five: the templates that values are put on.</summary>
public sealed record ChipSet(string Name, IReadOnlyList<SceneObject> DynamicChips)
{
    /// <summary>
    /// Tiers count from a table's smallest chip, which would give 250 the colours of 5 where bets begin at 25. In this order every
    /// chip that such a table offers looks as it does at all the others.
    /// </summary>
    public ChipSet ArrangedFrom(long smallest)
    {
        const int tier = ChipsController.TierSize;
        var skipped = ChipsController.AllValues.Count(value => value < smallest) % tier;
        return this with { DynamicChips = [.. DynamicChips.Select(LookAt)] };

        SceneObject LookAt(SceneObject own, int place) => place % tier < skipped ? DynamicChips.ElementAtOrDefault(place + tier) ?? own : own;
    }
}

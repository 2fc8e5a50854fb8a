/// <summary>
/// Works out what each play brings to a player's hand against one up card, card by card, from what is left in the shoe. The
/// figures are chips for each chip bet, times the chance that the dealer has no natural.
/// </summary>
/// <remarks>
/// The hole card counts as not yet drawn. Nobody has seen it, so it is any of the cards left, and it makes no difference in
/// which order unseen cards are drawn. For the same reason a split is worth twice what one of its two hands is worth.
/// </remarks>
public sealed class HandPlay
{
    readonly Shoe shoe;
    readonly DealerPlay dealer;
    readonly int upCard;
    readonly Chart? chart;
    readonly bool mayDouble;
    readonly Dictionary<long, double> standing = [];
    readonly Dictionary<long, double> goingOn = [];

    long cards;
    int hard;
    bool anyAce;

    /// <summary>Follows the chart; without one it finds the best play for the very cards.</summary>
    public HandPlay(Shoe shoe, int upCard, bool dealerHitsSoft17, Chart? chart = null, bool mayDouble = true)
    {
        this.shoe = shoe;
        this.upCard = upCard;
        this.chart = chart;
        this.mayDouble = mayDouble;
        dealer = new DealerPlay(shoe, upCard, dealerHitsSoft17);
    }

    bool IsSoft => anyAce && hard <= 11;

    int Score => IsSoft ? hard + 10 : hard;

    public double Stand()
    {
        if (!standing.TryGetValue(cards, out var value)) standing[cards] = value = dealer.Pays(Score);
        return value;
    }

    public double Hit() => AfterNextCard(GoOn);

    public double Double() => 2 * AfterNextCard(Stand);

    /// <summary>The hand holds two cards and may not be split, or is not to be.</summary>
    public double FirstDecision()
    {
        if (Score == 21) return Stand();
        if (chart == null) return Math.Max(Math.Max(Stand(), Hit()), mayDouble ? Double() : double.MinValue);
        return chart.Of(IsSoft, Score, upCard) switch
        {
            StrategyResult.Stand => Stand(),
            StrategyResult.Hit => Hit(),
            _ => Double(),
        };
    }

    /// <summary>The hand holds one card of a pair; the other one is out of the shoe too.</summary>
    public double OneOfSplitHands() => AfterNextCard(FirstDecision);

    public void Add(int value)
    {
        shoe.Take(value);
        Count(value, 1);
        anyAce |= value == 1;
    }

    public void Remove(int value)
    {
        shoe.PutBack(value);
        Count(value, -1);
        anyAce = (cards & 31) != 0;
    }

    // Five bits for each value, the aces lowest.
    void Count(int value, int change)
    {
        cards += (long)change << (5 * (value - 1));
        hard += change * value;
    }

    double AfterNextCard(Func<double> goOn)
    {
        var sum = 0.0;
        for (var value = 1; value <= 10; value++)
        {
            if (shoe[value] == 0) continue;

            var chance = shoe.Chance(value);
            Add(value);
            sum += chance * (hard > 21 ? dealer.ChanceOfNatural - 1 : goOn());
            Remove(value);
        }

        return sum;
    }

    double GoOn()
    {
        if (Score == 21) return Stand();
        if (goingOn.TryGetValue(cards, out var value)) return value;

        if (chart == null) value = Math.Max(Stand(), Hit());
        else value = chart.Of(IsSoft, Score, upCard) is StrategyResult.Stand or StrategyResult.DoubleOrStand ? Stand() : Hit();
        return goingOn[cards] = value;
    }
}

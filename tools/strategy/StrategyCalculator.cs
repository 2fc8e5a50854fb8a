/// <summary>Finds the best chart for a table, and what the house keeps of each chip from a player who follows it.</summary>
public sealed class StrategyCalculator(TableRules rules)
{
    const int Ten = 10;

    public Chart BestChart()
    {
        var chart = new Chart();
        // The upper bound is exclusive, hence Ten + 1. Each up card gets its own shoe and
        // HandPlay, which change during the work, so the threads share only the chart.
        Parallel.For(1, Ten + 1, upCard => AddPlaysAgainst(upCard, chart));
        return chart;
    }

    /// <summary>For a fresh shoe, a natural that pays 3 to 2, and no insurance.</summary>
    public double HouseEdge(Chart chart)
    {
        // Each thread writes only its own slot, so no lock is needed; slot 0 stays 0.
        var shares = new double[Ten + 1];
        Parallel.For(1, Ten + 1, upCard => shares[upCard] = PaysAgainst(upCard, chart));
        return -shares.Sum();
    }

    Shoe ShoeWithout(params ReadOnlySpan<int> cards)
    {
        var shoe = new Shoe(rules.Decks);
        foreach (var card in cards) shoe.Take(card);
        return shoe;
    }

    void AddPlaysAgainst(int upCard, Chart chart)
    {
        var shoe = ShoeWithout(upCard);
        // Without a chart, HandPlay looks for the best continuation for the exact cards. It shares
        // the shoe with ForEachHand, so both see the same cards gone.
        var play = new HandPlay(shoe, upCard, rules.DealerHitsSoft17);
        var totals = new Dictionary<(bool Soft, int Score), Means>();
        ForEachHand(shoe, play, (first, second, chance) =>
        {
            var soft = first == 1;
            // The first card is never higher than the second, so testing it alone finds any ace.
            // Ace and 7 give soft 18; 10 and 6 fall into the same hard 16 as 9 and 7.
            var score = first + second + (soft ? 10 : 0);
            if (score == 21) return;

            if (!totals.TryGetValue((soft, score), out var means)) totals[(soft, score)] = means = new Means();
            means.Add(chance, play);
        });
        foreach (var ((soft, score), means) in totals) chart[soft ? HandScoreType.Soft : HandScoreType.Hard, score, upCard] = means.Best;

        for (var card = 1; card <= Ten; card++) chart[HandScoreType.Split, card, upCard] = PlayOfPair(card, upCard);
    }

    /// <summary>
    /// Compares splitting with the best play of the pair kept together. A tie goes to keeping it
    /// together.
    /// </summary>
    StrategyResult PlayOfPair(int card, int upCard)
    {
        var play = new HandPlay(ShoeWithout(upCard), upCard, rules.DealerHitsSoft17);
        play.Add(card);
        play.Add(card);
        var together = new Means();
        // A weight of 1 keeps the means in chips per chip bet, the same measure that Split
        // returns.
        together.Add(1, play);

        if (Split(card, upCard) <= together.BestValue) return together.Best;
        // Here the split wins even if neither hand may double afterwards, so it needs no
        // condition.
        if (Split(card, upCard, mayDouble: false) > together.BestValue) return StrategyResult.Split;

        // The charts know no other way to say that only doubling makes the split worth it.
        return together.Best == StrategyResult.Hit ? StrategyResult.SplitIfDoubleAllowedThenOrHit : StrategyResult.Split;
    }

    double Split(int card, int upCard, Chart? chart = null, bool mayDouble = true)
    {
        // One card of the pair leaves the shoe here and the other through Add, so both are gone
        // while one hand is played out.
        var play = new HandPlay(ShoeWithout(upCard, card), upCard, rules.DealerHitsSoft17, chart, mayDouble);
        play.Add(card);
        return 2 * play.OneOfSplitHands();
    }

    double PaysAgainst(int upCard, Chart chart)
    {
        var shoe = ShoeWithout(upCard);
        var play = new HandPlay(shoe, upCard, rules.DealerHitsSoft17, chart);
        var dealer = new DealerPlay(shoe, upCard, rules.DealerHitsSoft17);
        var sum = 0.0;
        ForEachHand(shoe, play, (first, second, chance) =>
        {
            // Read inside the callback, when the player's cards are out of the shoe too. With six
            // decks, an ace up and a player's 10 and 6, it is 95 / 309, about 0.31.
            var naturalOfDealer = dealer.ChanceOfNatural;
            if (first == 1 && second == Ten) sum += chance * 1.5 * (1 - naturalOfDealer);
            else sum += chance * (Decide(first, second) - naturalOfDealer);
        });
        // Weighted by the chance of this up card in a full shoe, so that the shares can simply be
        // added up.
        return new Shoe(rules.Decks).Chance(upCard) * sum;

        double Decide(int first, int second)
        {
            var splits = first == second && chart[HandScoreType.Split, first, upCard]
                is StrategyResult.Split or StrategyResult.SplitIfDoubleAllowedThenOrHit;
            return splits ? Split(first, upCard, chart) : play.FirstDecision();
        }
    }

    static void ForEachHand(Shoe shoe, HandPlay play, Action<int, int, double> look)
    {
        for (var first = 1; first <= Ten; first++)
        {
            for (var second = first; second <= Ten; second++)
            {
                // Two different cards can come in either order, so they count twice. The second
                // chance must be read after the first card is taken: with one deck and a 5 up, two
                // eights have 4/51 * 3/50.
                var chance = shoe.Chance(first) * (first == second ? 1 : 2);
                play.Add(first);
                chance *= shoe.Chance(second);
                play.Add(second);
                look(first, second, chance);
                play.Remove(second);
                play.Remove(first);
            }
        }
    }

    /// <summary>What each play brings on average over the hands that a chart cannot tell apart.</summary>
    sealed class Means
    {
        double stand;
        double hit;
        double doubled;

        public double BestValue => Math.Max(Math.Max(stand, hit), doubled);

        public StrategyResult Best
        {
            get
            {
                // Doubling must beat both others outright. The better of hitting and standing then
                // names what to do where doubling is not allowed.
                if (doubled > stand && doubled > hit) return hit > stand ? StrategyResult.DoubleOrHit : StrategyResult.DoubleOrStand;
                return hit > stand ? StrategyResult.Hit : StrategyResult.Stand;
            }
        }

        public void Add(double chance, HandPlay play)
        {
            // The sums are not divided by the total chance; that would scale all three alike and
            // leave Best unchanged.
            stand += chance * play.Stand();
            hit += chance * play.Hit();
            doubled += chance * play.Double();
        }
    }
}

/// <summary>
/// Follows every way in which the dealer's hand can go on from the up card. Naturals are left out: they end the round before
/// the player decides anything, so each chance given here is a chance that there is no natural and that this comes out.
/// </summary>
public sealed class DealerPlay(Shoe shoe, int upCard, bool hitsSoft17)
{
    const int Bust = 5;

    readonly double[] chances = new double[Bust + 1];

    /// <summary>The card under the up card that would make a natural; 0 when none does.</summary>
    int CardForNatural => upCard switch
    {
        1 => 10,
        10 => 1,
        _ => 0,
    };

    public double ChanceOfNatural => CardForNatural == 0 ? 0 : shoe.Chance(CardForNatural);

    /// <summary>What one chip brings on average to a hand that stands on this score.</summary>
    public double Pays(int playerScore)
    {
        Array.Clear(chances);
        Draw(upCard, upCard == 1, 1, isHoleCard: true);
        var sum = chances[Bust];
        for (var score = 17; score <= 21; score++) sum += chances[score - 17] * Math.Sign(playerScore - score);
        return sum;
    }

    void Draw(int hard, bool anyAce, double chance, bool isHoleCard)
    {
        for (var value = 1; value <= 10; value++)
        {
            if (shoe[value] == 0 || (isHoleCard && value == CardForNatural)) continue;

            var newChance = chance * shoe.Chance(value);
            var newHard = hard + value;
            var newAnyAce = anyAce || value == 1;
            var soft = newAnyAce && newHard <= 11;
            var score = soft ? newHard + 10 : newHard;
            if (score > 21)
            {
                chances[Bust] += newChance;
            }
            else if (score > 17 || (score == 17 && !(soft && hitsSoft17)))
            {
                chances[score - 17] += newChance;
            }
            else
            {
                shoe.Take(value);
                Draw(newHard, newAnyAce, newChance, isHoleCard: false);
                shoe.PutBack(value);
            }
        }
    }
}

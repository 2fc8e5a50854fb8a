/*
 * Turns the game's settings and payouts into the rules that are printed on the cloth; insurance is
 * left out (null) when the table does not offer it.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>Prints the rules of the table on its cloth.</summary>
public sealed class TableDecalView(RulesPrint print) : Component
{
    readonly RulesPrint print = print;

    public void SetupTableSprite(GameSettings settings, BlackjackGame game) => print.Show(new()
    {
        BlackjackPays = Pays(game.BlackjackPayout),
        DealerHitsSoft17 = settings.DealerHitSoft17,
        DealerStandsOnAll17s = !settings.DealerHitSoft17,
        InsurancePays = settings.Insurance ? Pays(game.InsurancePayout) : null,
    });

    /// <summary>
    /// A payout of 3/2 becomes (3, 2), read as 3 chips for 2.
    /// </summary>
    static (int Chips, int For) Pays(Fraction payout) => (payout.Numerator, payout.Denominator);
}

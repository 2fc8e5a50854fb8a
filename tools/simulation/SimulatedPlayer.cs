/*
 * Decides for a simulated player, one move per call of Play, so a hand that is hit needs further
 * calls. Each decision first asks Errs whether it goes wrong. If not, the charts choose the move
 * and insurance is refused.
 */
using Blackjack;
using Engine;

/// <summary>Plays by the strategy charts, except for some random decisions.</summary>
public sealed class SimulatedPlayer(BlackjackBasicStrategy strategy, Chance chance)
{
    /// <summary>The share of decisions that are made at random.</summary>
    public double Mistakes { get; set; }

    public bool TakesInsurance() => Errs() && chance.Int(2) == 0;

    public void Play(BlackjackGame game, bool dealerHitsSoft17)
    {
        var advice = Errs()
            ? (StrategyResult)chance.Int((int)StrategyResult.Stand, (int)StrategyResult.Split)
            : strategy.GetSolution(game.DeckCount, game.Dealer.Hand, game.CurrentPlayerHand, dealerHitsSoft17, game.SplitAllowed);
        switch (advice)
        {
            case StrategyResult.Split or StrategyResult.SplitIfDoubleAllowedThenOrHit:
                game.PlayerSplit();
                break;
            // When doubling is not allowed, DoubleOrStand drops to the next case and stands, while
            // DoubleOrHit reaches the default and hits.
            case StrategyResult.DoubleOrHit or StrategyResult.DoubleOrStand when game.DoubleAllowed:
                game.PlayerDoubleDown();
                break;
            case StrategyResult.Stand or StrategyResult.DoubleOrStand:
                game.PlayerStand();
                break;
            default:
                game.PlayerHit();
                break;
        }
    }

    /// <summary>
    /// With Mistakes at 0 the test stops early and draws no number from chance.
    /// </summary>
    bool Errs() => Mistakes > 0 && chance.Part() < Mistakes;
}

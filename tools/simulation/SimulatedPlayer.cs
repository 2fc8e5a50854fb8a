using Blackjack;
using Engine;

/// <summary>Plays by the strategy charts, but for one decision in so many, which is left to chance.</summary>
public sealed class SimulatedPlayer(BlackjackBasicStrategy strategy, Chance chance, double mistakes = 0)
{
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

    bool Errs() => mistakes > 0 && chance.Part() < mistakes;
}

namespace Blackjack.DailyChallenges;

/// <summary>Reads the strategy chart for a table at which doubling and splitting are always allowed.</summary>
public static class RightAnswers
{
    /// <summary>Null when the chart has no entry for the hand.</summary>
    public static Answer? ToAnswer(this StrategyResult solution) => solution switch
    {
        StrategyResult.Hit => Answer.Hit,
        StrategyResult.Stand => Answer.Stand,
        StrategyResult.DoubleOrHit or StrategyResult.DoubleOrStand => Answer.Double,
        StrategyResult.Split or StrategyResult.SplitIfDoubleAllowedThenOrHit => Answer.Split,
        _ => null,
    };
}

/// <summary>What basic strategy advises.</summary>
public enum StrategyResult
{
    Unknown = 0,
    Stand = 1,
    Hit = 2,
    DoubleOrHit = 3,
    DoubleOrStand = 4,
    Split = 5,
    /// <summary>
    /// Splits only where split hands may be doubled; otherwise hits.
    /// </summary>
    SplitIfDoubleAllowedThenOrHit = 6,
}

namespace Blackjack.DailyChallenges;

/// <summary>The pairs of pages at which the notebook can lie open.</summary>
public enum Spread
{
    Calendar,
    Help,
    Progress,
    Replay,
}

namespace Blackjack;

/// <summary>The table of the daily challenge, where nothing is bet.</summary>
public sealed class DailyChallengeTableConfig : TableConfig
{
    public override string Type => TypeDailyChallenge;
}

namespace Blackjack;

/// <summary>Counts the days whose challenge is won for the first time.</summary>
public sealed class WinDcQuest : ChallengeWinQuest
{
    protected override void OnFirstWin(DateTime challengeDay) => IncrementQuestProgress(1);
}

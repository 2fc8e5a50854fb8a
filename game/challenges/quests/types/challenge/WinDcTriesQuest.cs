namespace Blackjack;

/// <summary>Asks for a challenge won in no more attempts than the target.</summary>
public sealed class WinDcTriesQuest : ChallengeWinQuest
{
    protected override void OnFirstWin(DateTime challengeDay)
    {
        var progress = BlackjackApplication.Instance.DailyChallengeManager.DailyChallengesProgress;
        if (progress.GetAttemptsCount(challengeDay) <= Target) CompleteQuest();
    }
}

using Engine;

namespace Blackjack;

/// <summary>Asks for today's challenge; an earlier day's will not do.</summary>
public sealed class WinDcTodayQuest : ChallengeWinQuest
{
    protected override void OnFirstWin(DateTime challengeDay)
    {
        if (challengeDay.Date == RunningGame.Current.Clock.LocalNow.Date) CompleteQuest();
    }
}

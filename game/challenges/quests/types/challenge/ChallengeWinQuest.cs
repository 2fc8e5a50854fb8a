/*
 * Listens for the end of a challenge from its start until the quest ends. A win that repeats an
 * earlier one is dropped; any other goes to OnFirstWin, where the subclass decides what it is
 * worth.
 */
using Blackjack.DailyChallenges;

namespace Blackjack;

/// <summary>A quest that waits for the first win of a day's challenge.</summary>
public abstract class ChallengeWinQuest : Quest, IDailyChallengeGameHandler
{
    public void HandleDailyChallengeGameStart(DailyChallengeGame game) => game.ChallengeEnded += OnChallengeEnded;

    public sealed override void OnQuestEnded()
    {
        if (DcGame != null) DcGame.ChallengeEnded -= OnChallengeEnded;
    }

    protected abstract void OnFirstWin(DateTime challengeDay);

    void OnChallengeEnded(ChallengeEndedArgs args)
    {
        if (args.Won && !args.WonPreviously) OnFirstWin(DcGame!.ChallengeDay);
    }
}

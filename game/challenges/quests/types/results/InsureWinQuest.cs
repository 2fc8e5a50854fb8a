using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the hands that win in a round with insurance.</summary>
public sealed class InsureWinQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured)
    {
        if (insured) IncrementQuestProgress(WinningHands(results).Count());
    }
}

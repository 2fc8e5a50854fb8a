/*
 * Narrows the winning hands from RoundResultQuest to the doubled ones and adds their number, which
 * may be zero.
 */
using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the doubled hands that win.</summary>
public sealed class DoubleWinQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured) =>
        IncrementQuestProgress(WinningHands(results).Count(static hand => hand.IsDoubleDown));
}

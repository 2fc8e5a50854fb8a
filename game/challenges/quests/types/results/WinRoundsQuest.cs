using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the rounds in which a hand wins.</summary>
public sealed class WinRoundsQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured)
    {
        if (WinningHands(results).Any()) CountOne();
    }
}

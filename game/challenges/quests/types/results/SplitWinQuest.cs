using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the rounds in which a hand of a split wins.</summary>
public sealed class SplitWinQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured)
    {
        if (results.Length >= 2 && WinningHands(results).Any()) CountOne();
    }
}

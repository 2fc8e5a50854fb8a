using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the rounds won in a row; a push ends the run like a loss.</summary>
public sealed class WinRoundsStreakQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured)
    {
        State.CurrentValue = WinningHands(results).Any() ? State.CurrentValue + 1 : 0;
        Save();
        CheckQuestCompleteness();
    }
}

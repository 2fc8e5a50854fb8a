using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Asks for one winning hand with as many cards as the target; the progress is the best so far.</summary>
public sealed class WinRoundCardsQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured)
    {
        foreach (var hand in WinningHands(results))
        {
            if (hand.CardsCount >= Target)
            {
                CompleteQuest();
                return;
            }

            State.CurrentValue = Math.Max(State.CurrentValue, hand.CardsCount);
            Save();
        }
    }
}

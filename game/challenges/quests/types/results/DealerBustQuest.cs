using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the rounds in which the dealer goes over 21.</summary>
public sealed class DealerBustQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured)
    {
        if (RegularGame!.Dealer.Hand!.IsBusted) CountOne();
    }
}

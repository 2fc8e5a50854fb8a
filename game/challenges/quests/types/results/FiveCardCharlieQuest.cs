using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the hands of five cards or more, however they end.</summary>
public sealed class FiveCardCharlieQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured) =>
        IncrementQuestProgress(Hands.Count(static hand => hand.CardsCount >= 5));
}

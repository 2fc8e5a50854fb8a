using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the hands that end on 12 to 16, won or lost.</summary>
public sealed class GetStiffHandsQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured) =>
        IncrementQuestProgress(Hands.Count(static hand => hand.Score is >= 12 and <= 16));
}

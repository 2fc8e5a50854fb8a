/*
 * Adds, after each round, the number of hands that were soft at any length.
 */
using static Blackjack.BlackjackGame;

namespace Blackjack;

/// <summary>Counts the hands that were soft at some point.</summary>
public sealed class GetSoftHandsQuest : RoundResultQuest
{
    protected override void OnGameEnded(GameResult[] results, bool insured) => IncrementQuestProgress(Hands.Count(WasSoft));

    static bool WasSoft(Hand hand)
    {
        // Drops cards from the end: ace, 6, 10 is hard, but ace, 6 was soft, so it counts.
        var cards = hand.Cards.AsSpan();
        while (!cards.IsEmpty && !Hand.IsCardsSoft(cards)) cards = cards[..^1];
        return !cards.IsEmpty;
    }
}

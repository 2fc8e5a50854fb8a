/*
 * Counts a hint only if it is not automatic and none has counted since a card last went to a
 * player's hand; hintWasUsed carries that from one game event to the next.
 */
namespace Blackjack;

/// <summary>Counts the hints that the player asks for, one for each decision.</summary>
public sealed class UseHintsQuest : TableQuest
{
    bool hintWasUsed;

    public override void HandleRegularGameStart(BlackjackGame game)
    {
        game.HintUsed += OnHintUsed;
        game.CardDealt += OnCardDealt;
    }

    protected override void Leave(BlackjackGame game)
    {
        game.HintUsed -= OnHintUsed;
        game.CardDealt -= OnCardDealt;
    }

    void OnHintUsed(bool auto)
    {
        if (auto || hintWasUsed) return;
        hintWasUsed = true;
        CountOne();
    }

    void OnCardDealt(Card card, Hand hand)
    {
        if (hand.IsPlayerHand) hintWasUsed = false;
    }
}

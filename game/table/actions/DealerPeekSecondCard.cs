namespace Blackjack;

/// <summary>The dealer looks whether the hole card makes a blackjack.</summary>
public sealed class DealerPeekSecondCard(HandView handView) : BlackjackAction
{
    public override void Execute()
    {
        var cardView = handView.Cards[1];
        cardView.Peeked += OnPeeked;
        cardView.Peek();
    }

    void OnPeeked(CardView cardView)
    {
        cardView.Peeked -= OnPeeked;
        FinishExecution();
    }
}

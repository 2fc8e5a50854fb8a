namespace Blackjack;

/// <summary>Counts the player's naturals that are paid as such.</summary>
public sealed class HitBlackjacksQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.Blackjack += OnBlackjack;

    protected override void Leave(BlackjackGame game) => game.Blackjack -= OnBlackjack;

    void OnBlackjack(Hand hand, long winnings) => CountPlayerHand(hand);
}

namespace Blackjack;

/// <summary>Counts the hands that tie with the dealer's.</summary>
public sealed class PushHandsQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.HandPush += CountPlayerHand;

    protected override void Leave(BlackjackGame game) => game.HandPush -= CountPlayerHand;
}

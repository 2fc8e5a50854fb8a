namespace Blackjack;

/// <summary>Counts the player's hands that go over 21.</summary>
public sealed class PlayerBustQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.HandBusted += CountPlayerHand;

    protected override void Leave(BlackjackGame game) => game.HandBusted -= CountPlayerHand;
}

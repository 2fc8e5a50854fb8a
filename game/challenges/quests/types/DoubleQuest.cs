namespace Blackjack;

/// <summary>Counts the hands that the player doubles.</summary>
public sealed class DoubleQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.DoubleDownBetPlaced += CountPlayerHand;

    protected override void Leave(BlackjackGame game) => game.DoubleDownBetPlaced -= CountPlayerHand;
}

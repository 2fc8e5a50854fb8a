namespace Blackjack;

/// <summary>Counts the rounds that are begun.</summary>
public sealed class StartRoundsQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.BetPlaced += CountOne;

    protected override void Leave(BlackjackGame game) => game.BetPlaced -= CountOne;
}

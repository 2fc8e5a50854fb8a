namespace Blackjack;

/// <summary>Counts the chips with which rounds are begun.</summary>
public sealed class BetCoinsQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.BetPlaced += OnBetPlaced;

    protected override void Leave(BlackjackGame game) => game.BetPlaced -= OnBetPlaced;

    void OnBetPlaced() => IncrementQuestProgress(Stake);
}

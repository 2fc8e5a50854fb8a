namespace Blackjack;

/// <summary>Counts the pairs that the player splits.</summary>
public sealed class SplitQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.HandSplit += OnHandSplit;

    protected override void Leave(BlackjackGame game) => game.HandSplit -= OnHandSplit;

    void OnHandSplit(HandSplitArgs split) => CountOne();
}

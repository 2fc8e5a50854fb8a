namespace Blackjack;

/// <summary>A quest that listens to the rounds of a regular table.</summary>
public abstract class TableQuest : Quest, IRegularGameHandler
{
    protected IReadOnlyList<PlayerHand> Hands => RegularGame!.Player.Hands;

    /// <summary>What lies on the player's hands. Read as the bet is placed, it holds no doubles and no splits.</summary>
    protected int Stake => AsProgress(Hands.Sum(static hand => hand.Bet));

    public abstract void HandleRegularGameStart(BlackjackGame game);

    public sealed override void OnQuestEnded()
    {
        if (RegularGame != null) Leave(RegularGame);
    }

    protected abstract void Leave(BlackjackGame game);

    protected void CountOne() => IncrementQuestProgress(1);

    protected void CountPlayerHand(Hand hand)
    {
        if (hand.IsPlayerHand) CountOne();
    }
}

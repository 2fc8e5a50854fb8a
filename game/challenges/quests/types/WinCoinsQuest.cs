namespace Blackjack;

/// <summary>Counts the chips that hands win, without the stakes that come back.</summary>
public sealed class WinCoinsQuest : TableQuest
{
    public override void HandleRegularGameStart(BlackjackGame game) => game.ChipsWon += OnChipsWon;

    protected override void Leave(BlackjackGame game) => game.ChipsWon -= OnChipsWon;

    void OnChipsWon(Hand hand, long winnings)
    {
        if (hand.IsPlayerHand) IncrementQuestProgress(AsProgress(winnings));
    }
}

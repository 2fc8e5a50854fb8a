namespace Blackjack;

/// <summary>The first cards have been shown, so a natural blackjack may be announced now.</summary>
public sealed class FirstDealEndedAction(BlackjackGame game, GameScreen gameScreen) : BlackjackAction
{
    public override void Execute() => FinishAfter(() =>
    {
        gameScreen.SetButtonActive(MainScreenButton.Hit, false);
        gameScreen.SetButtonActive(MainScreenButton.Split, false);
        gameScreen.SetButtonActive(MainScreenButton.Double, false);
        gameScreen.SetButtonActive(MainScreenButton.Stand, false);
        game.CheckForNaturalBlackjacks();
    });
}

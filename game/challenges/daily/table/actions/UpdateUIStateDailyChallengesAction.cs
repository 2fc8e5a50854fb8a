/*
 * Sets every answer button from the state of the game, shows the instructions and finishes within
 * the same call, so the next action finds the buttons ready.
 */
namespace Blackjack.DailyChallenges;

/// <summary>The question appears, with the answers that the cards allow.</summary>
public sealed class UpdateUIStateDailyChallengesAction(DailyChallengesGameScreen gameScreen, DailyChallengeGame game) : BlackjackAction
{
    public override void Execute()
    {
        gameScreen.SetButtonActive(MainScreenButton.Hit, true);
        gameScreen.SetButtonActive(MainScreenButton.Split, game.SplitAllowed);
        gameScreen.SetButtonActive(MainScreenButton.Double, game.DoubleAllowed);
        gameScreen.SetButtonActive(MainScreenButton.Stand, true);
        // Both insurance buttons follow the same flag, so they come and go together.
        gameScreen.SetButtonActive(MainScreenButton.InsureYes, game.NeedToOfferAnInsurance);
        gameScreen.SetButtonActive(MainScreenButton.InsureNo, game.NeedToOfferAnInsurance);
        gameScreen.ShowInstructions();
        FinishExecution();
    }
}

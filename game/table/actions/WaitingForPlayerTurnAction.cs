/*
 * Opens the player's turn: Split and Double become usable only if the game allows them at this
 * moment, and the table's waiting flag, raised last, also lets ComingCards paint the next cards.
 */
namespace Blackjack;

/// <summary>Lets the player decide about a hand.</summary>
public sealed class WaitingForPlayerTurnAction(
    BlackjackTableController table, GameScreen gameScreen, BlackjackGame game, GameSettings gameSettings, HintController hintController)
    : BlackjackAction
{
    public override void Execute() => FinishAfter(() =>
    {
        // Read once, so that tooltip, button and controller agree.
        var hints = gameSettings.HintsEnabled;
        gameScreen.SetHintTooltipStatus(hints);
        gameScreen.SetButtonActive(MainScreenButton.Hint, hints);
        gameScreen.SetButtonActive(MainScreenButton.Hit, true);
        gameScreen.SetButtonActive(MainScreenButton.Split, game.SplitAllowed);
        gameScreen.SetButtonActive(MainScreenButton.Double, game.DoubleAllowed);
        gameScreen.SetButtonActive(MainScreenButton.Stand, true);
        hintController.CanShowHint = hints;
        table.WaitingForPlayerTurn = true;
    });
}

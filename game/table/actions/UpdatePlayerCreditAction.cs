namespace Blackjack;

/// <summary>Counts the shown balance up or down.</summary>
public sealed class UpdatePlayerCreditAction(GameScreen gameScreen, long addedValue) : BlackjackAction
{
    public override void Execute() => FinishAfter(() => gameScreen.UpdateCreditLabel(addedValue));
}

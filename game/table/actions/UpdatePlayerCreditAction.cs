namespace Blackjack;

public sealed class UpdatePlayerCreditAction(GameScreen gameScreen, long addedValue) : BlackjackAction
{
    public override void Execute() => FinishAfter(() => gameScreen.UpdateCreditLabel(addedValue));
}

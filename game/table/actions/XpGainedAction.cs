namespace Blackjack;

public sealed class XpGainedAction(GameScreen gameScreen) : BlackjackAction
{
    public override void Execute() => FinishAfter(gameScreen.XpUpdated);
}

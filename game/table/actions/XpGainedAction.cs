namespace Blackjack;

/// <summary>Lets the level bar show the experience that a round has brought.</summary>
public sealed class XpGainedAction(GameScreen gameScreen) : BlackjackAction
{
    public override void Execute() => FinishAfter(gameScreen.XpUpdated);
}

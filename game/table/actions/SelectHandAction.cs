namespace Blackjack;

/// <summary>Shows which of the player's hands is being played.</summary>
public sealed class SelectHandAction(BlackjackTableController table, Hand hand) : BlackjackAction
{
    public override void Execute() => FinishAfter(() =>
    {
        foreach (var view in table.GetAllPlayersHandViews()) view.SetSelected(view.Hand == hand);
    });
}

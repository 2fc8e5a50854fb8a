namespace Blackjack;

/// <summary>Holds the table until the store has been asked for its review dialog.</summary>
public sealed class ShowRateUsAction(RateUsController rateUsController) : BlackjackAction
{
    public override void Execute()
    {
        rateUsController.Shown += OnShown;
        rateUsController.Show();
    }

    void OnShown()
    {
        rateUsController.Shown -= OnShown;
        FinishExecution();
    }
}

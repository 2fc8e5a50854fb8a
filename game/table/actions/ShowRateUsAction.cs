namespace Blackjack;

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

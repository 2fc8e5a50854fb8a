/*
 * Takes the playing and betting buttons away, shows the insurance question with its hint, and
 * finishes only when the screen reports an answer. As that depends on the player, the step has no
 * time limit.
 */
namespace Blackjack;

/// <summary>Asks whether the player wants insurance, and waits for the answer as long as it takes.</summary>
public sealed class AskForInsuranceAction(GameScreen mainScreen, BlackjackTableController table, HintController hintController) : BlackjackAction
{
    public override double TimeLimit => double.PositiveInfinity;

    public override void Execute()
    {
        foreach (var button in new[]
        {
            MainScreenButton.Deal, MainScreenButton.Clear, MainScreenButton.Split,
            MainScreenButton.Double, MainScreenButton.Stand, MainScreenButton.Hit,
        })
        {
            mainScreen.SetButtonActive(button, false);
        }

        ShowQuestion(true);
        mainScreen.InsuranceAnswered += OnAnswered;
    }

    /// <summary>
    /// Unsubscribes first, so that a second answer cannot finish the step again. The question is
    /// hidden in a part of its own: should that fail, the table still gets the answer.
    /// </summary>
    void OnAnswered(bool yes)
    {
        mainScreen.InsuranceAnswered -= OnAnswered;
        FinishAfter(() => ShowQuestion(false), () => table.SetInsurance(yes));
    }

    void ShowQuestion(bool shown)
    {
        mainScreen.SetButtonActive(MainScreenButton.Hint, shown);
        mainScreen.SetButtonActive(MainScreenButton.InsureYes, shown);
        mainScreen.SetButtonActive(MainScreenButton.InsureNo, shown);
        mainScreen.SetHintTooltipStatus(shown);
        hintController.CanShowHint = shown;
    }
}

/*
 * Decides how the player gets away from a running or lost challenge: to the calendar, to the lobby
 * or into a replay. The handlers for back, lobby and the replay page look at which notebook view
 * is open and whether a game is in progress. They then either act at once or give the leaving
 * action to AskBefore, which makes it the Yes button's action. A replay clears the notes, plays
 * its animation and then has the table deal again.
 */
using Engine;
using KestRune.UI;
using static Blackjack.DailyChallenges.DailyChallengeNotebook;

namespace Blackjack.DailyChallenges;

public sealed partial class DailyChallengesGameScreen
{
    static readonly TimeSpan BeforeTheReplay = TimeSpan.FromSeconds(0.5);

    /// <summary>A replay would keep the rounds that were answered right; leaving gives them up.</summary>
    bool ReplayKeepsRounds => Notebook.ReplayView.ViewEnabled && !Intent.DailyChallengeManager.DcReplayFromStart && Table.CurrentGameRound > 0;

    public override void OnAndroidBackPressed()
    {
        // The help pages can lie over the replay page, so they are closed first. With neither open
        // and no game in progress, back does nothing.
        if (Notebook.OnBoardingView.ViewEnabled) Notebook.OnBoardingView.CloseView();
        else if (Notebook.ReplayView.ViewEnabled) ReplayViewOnBackToCalendarButtonClicked();
        else if (Table.GameInProgress) AskBefore(InterruptTheGameAndGoToCalendar);
    }

    void ReplayViewOnReplayButtonClicked()
    {
        if (!Notebook.ReplayView.ViewEnabled) return;
        Notebook.ReplayView.SetViewActive(false);
        ChallengeAds.ShowBefore(Table.ChallengeDay, ReplayCurrentGame);
    }

    async void ReplayCurrentGame()
    {
        if (!Table.ActiveAndEnabled) return;
        // Read once, so that the notes cleared here and the rounds dealt after the waits agree:
        // all of them, or only the current round.
        var fromStart = Intent.DailyChallengeManager.DcReplayFromStart;
        Table.ClearProgressView(clearAll: fromStart);
        await Notebook.PlayAnimation(Animation.ReplayChallenge);

        // Block input, or a screen that opened now would have the cards dealt behind it.
        Navigation.DisableInput();
        await Game.Clock.Delay(BeforeTheReplay);
        Navigation.EnableInput();
        // Checked again, since the animation and the delay leave time to quit the table.
        if (Table.ActiveAndEnabled) Table.Replay(fromStart);
    }

    void ReplayViewOnBackToCalendarButtonClicked()
    {
        // With CurrentGameRound at 2 and replays that continue, two rounds are at stake and the
        // popup comes first. At 0 nothing is lost, so the calendar opens directly.
        if (ReplayKeepsRounds) AskBefore(GoBackToCalendar);
        else if (Notebook.ReplayView.ViewEnabled) GoBackToCalendar();
    }

    void GoBackToCalendar()
    {
        Notebook.ReplayView.SetViewActive(false);
        Notebook.PlayAnimation(Animation.BackToCalendar).Forget();
        Notebook.FlipPage(NotebookPage.Previous);
        DailyChallengesCalendarScreen.Open(Table.ChallengeDay);
    }

    void InterruptTheGameAndGoToCalendar()
    {
        // The waiting steps are dropped before this call returns, so none of them can start on the
        // cards that the next line destroys.
        Table.InterruptTheGame();
        Table.DestroyCards();
        HideQuestion();

        // The notebook's only animation from a challenge to the calendar is that of a win.
        Notebook.SetWinStatus(playerWon: true);
        Notebook.PlayAnimation(Animation.EndChallenge).Forget();
        DailyChallengesCalendarScreen.Open(Table.ChallengeDay);
    }

    void OnBoardingViewClosed()
    {
        // Only a replay page beneath the help pages needs turning back to. The help pages of a
        // first visit are followed up in DailyChallengeGameMode.
        if (!Notebook.ReplayView.ViewEnabled) return;
        Notebook.PlayAnimation(Animation.BackToShowReplay).Forget();
        Notebook.FlipPage(NotebookPage.Previous);
    }

    void OnLobbyButtonClicked()
    {
        if (Table.GameInProgress || ReplayKeepsRounds) AskBefore(OpenLobby);
        else OpenLobby();
    }

    static void OpenLobby() => BlackjackApplication.OpenLobby(new());

    void AskBefore(Action leaving) => Navigation.Push<SimplePopup, SimplePopupIntent>(new()
    {
        TitleKey = Localization.Text.DailyChallengesExitPopupTitle.Name,
        MessageKey = Localization.Text.DailyChallengesExitPopupMessage.Name,
        YesButtonTextKey = Localization.Text.Yes.Name,
        NoButtonTextKey = Localization.Text.No.Name,
        YesButtonAction = leaving,
    });
}

/*
 * Connects the calendar page of the notebook to navigation while a day is being chosen. Loading
 * fills the page and subscribes to its events, and closing takes the same handlers off again. A
 * press on play shows an ad if one is due, then starts the challenge and closes the screen; the
 * close button or a back press leads to the last played table. If a new day begins meanwhile, the
 * page is filled again.
 */
using Engine;
using KestRune;
using KestRune.UI;

namespace Blackjack.DailyChallenges;

/// <summary>Is on the stack while the player chooses a day. It shows nothing itself: the calendar is a page of the notebook.</summary>
public sealed class DailyChallengesCalendarScreen : UIScreen<DailyChallengesCalendarScreenIntent>
{
    DailyChallengeNotebook notebook = null!;
    /// <summary>
    /// Set by the first press on play or close, so that a second one does nothing while the ad or
    /// the change of table is under way.
    /// </summary>
    bool leaving;

    public static void Open(DateTime selectedDate, DateTime freshlyPassedDay = default) =>
        BlackjackApplication.Navigation.Push<DailyChallengesCalendarScreen, DailyChallengesCalendarScreenIntent>(
            new(BlackjackApplication.Instance.DailyChallengeManager, selectedDate, freshlyPassedDay));

    /// <summary>
    /// The introduction is closed first if it is open. Otherwise a back press counts as the close
    /// button, with the same guard against a second press.
    /// </summary>
    public override void OnAndroidBackPressed()
    {
        if (notebook.OnBoardingView.ViewEnabled) notebook.OnBoardingView.CloseView();
        else CalendarViewOnCloseButtonClicked();
    }

    public override void OnClose()
    {
        base.OnClose();
        // The notebook belongs to the table and not to this screen. A handler left on it would
        // still run after closing, and twice over once the calendar is opened again.
        notebook.CalendarView.PlayButtonClicked -= CalendarViewOnPlayButtonClicked;
        notebook.CalendarView.CloseButtonClicked -= CalendarViewOnCloseButtonClicked;
        notebook.OnBoardingView.Closed -= OnBoardingViewOnClosed;
        Storage.NewDay -= OfferNewDay;
    }

    protected override void OnScreenLoading()
    {
        notebook = DailyChallengeTableController.Instance.Notebook;
        notebook.CalendarView.Initialize(Intent.DailyChallengeManager, Intent.SelectedDate, Intent.FreshlyPassedDay, notebook);
        notebook.CalendarView.PlayButtonClicked += CalendarViewOnPlayButtonClicked;
        notebook.CalendarView.CloseButtonClicked += CalendarViewOnCloseButtonClicked;
        notebook.OnBoardingView.Closed += OnBoardingViewOnClosed;
        Storage.NewDay += OfferNewDay;
    }

    void OfferNewDay()
    {
        var (manager, calendar) = (Intent.DailyChallengeManager, notebook.CalendarView);
        // The player's choice is kept if there is one. No day has just been passed, hence the
        // default.
        calendar.Initialize(manager, calendar.ChosenDay ?? manager.GetTheMostRecentAvailableDay(), default, notebook);
        notebook.TodayTooltip.RequestTodayTooltip();
    }

    void CalendarViewOnPlayButtonClicked(DateTime selectedDate)
    {
        if (leaving) return;
        leaving = true;
        ChallengeAds.ShowBefore(selectedDate, () => StartDailyChallenge(selectedDate).Forget());
    }

    async Task StartDailyChallenge(DateTime selectedDate)
    {
        // A gift may have opened during the video, and closing takes whichever screen is on top.
        while (notebook.Exists() && Navigation.Stack[^1] != this) await Game.Clock.NextFrame();
        // Cleared before the start is tried: if the challenge does not start, the screen stays
        // open and the buttons must work again. If the notebook has gone during the ad, nothing is
        // started.
        leaving = false;
        if (notebook.Exists() && DailyChallengeGameMode.Instance!.StartDailyChallenge(selectedDate, fromPush: false, straightIn: false)) Close();
    }

    void CalendarViewOnCloseButtonClicked()
    {
        if (leaving) return;
        leaving = true;
        BlackjackApplication.Instance.GoToLastPlayedTable().Forget();
    }

    void OnBoardingViewOnClosed()
    {
        // The introduction is a page of the same notebook, so closing it has to turn back to the
        // page before.
        notebook.FlipPage(NotebookPage.Previous);
        notebook.PlayAnimation(DailyChallengeNotebook.Animation.BackToCalendar).Forget();
    }
}

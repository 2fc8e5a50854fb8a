using Blackjack.Look;
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>The calendar page: one month, from Monday to Sunday, in which the player chooses a day up to today.</summary>
public sealed class CalendarView(IReadOnlyList<CalendarDayView> dayViews, FlippingPageListener flippingPageListener) : Component
{
    static readonly DateTime SomeMonday = new(1990, 1, 1);

    DailyChallengesProgress? dailyChallengesProgress;
    DailyChallengeNotebook notebook = null!;
    DateTime offeredDate;
    DateTime selectedDate;
    DateTime freshlyPassedDay;
    DateTime firstDayOfDisplayedMonth;
    DateTime minDisplayDate;

    public event Action<DateTime>? PlayButtonClicked;

    public event Action? CloseButtonClicked;

    public required IShowsText HeaderLabel { get; init; }

    /// <summary>One beside the tick of a month under way, one beside the stamp of a complete month.</summary>
    public required IReadOnlyList<IShowsText> CompletedDaysLabels { get; init; }

    public required IReadOnlyList<IShowsText> DayOfWeeksLabels { get; init; }

    public required PagePlate PlayButton { get; init; }

    public required SceneObject PrevButtonGroup { get; init; }

    public required SceneObject NextButtonGroup { get; init; }

    public required SceneObject DebugDcToolsGroup { get; init; }

    public required SceneObject MonthPassedGroup { get; init; }

    public required SceneObject InProgressGroup { get; init; }

    /// <summary>The selected day, unless it is the one that was offered.</summary>
    public DateTime? ChosenDay => selectedDate == offeredDate ? null : selectedDate;

    DailyChallengesProgress Progress => dailyChallengesProgress!;

    bool HasEarlierMonth => firstDayOfDisplayedMonth > minDisplayDate;

    bool HasLaterMonth => firstDayOfDisplayedMonth < FirstOfMonth(DailyChallengeManager.Today);

    /// <param name="dailyChallengeManager">Knows what was passed, and where the calendar begins.</param>
    /// <param name="selectedDay">Its month is shown.</param>
    /// <param name="passedDay">The day whose tick is drawn as an animation; the minimum date for none.</param>
    /// <param name="notebook">Turns the leaves.</param>
    public void Initialize(DailyChallengeManager dailyChallengeManager, DateTime selectedDay, DateTime passedDay, DailyChallengeNotebook notebook)
    {
        if (dailyChallengesProgress == null)
        {
            foreach (var dayView in dayViews) dayView.Selected += DayItemSelected;
        }

        this.notebook = notebook;

        // The selected day may be the player's own choice, which stays one when the page is filled anew.
        if (selectedDate != selectedDay.Date) offeredDate = selectedDay.Date;
        dailyChallengesProgress = dailyChallengeManager.DailyChallengesProgress;
        (selectedDate, freshlyPassedDay) = (selectedDay.Date, passedDay);
        firstDayOfDisplayedMonth = FirstOfMonth(selectedDay);
        minDisplayDate = dailyChallengeManager.GetDailyChallengesMinDate();
        UpdateView();
    }

    public void UpdateCalendarView()
    {
        UpdateView();
        SelectProperDay();
    }

    public void SelectDayView(CalendarDayView dayView) => DayItemSelected(dayView.Day);

    public void OnClickNextButton()
    {
        if (HasLaterMonth) TurnMonth(1, NotebookPage.Next);
    }

    public void OnClickPreviousButton()
    {
        if (HasEarlierMonth) TurnMonth(-1, NotebookPage.Previous);
    }

    public void OnClickPlayButton() => PlayButtonClicked?.Invoke(selectedDate);

    public void OnClickCloseButton() => CloseButtonClicked?.Invoke();

    /// <summary>Leaves one day open, so that a tester can see a month being completed.</summary>
    public void OnClickDebugFillMonthButton()
    {
        foreach (var open in dayViews.Where(IsOpen).Skip(1)) Progress.AddPassedDay(open.Day);
        UpdateView();
    }

    public void OnClickDebugFillDayButton()
    {
        Progress.AddPassedDay(selectedDate);
        UpdateView();
    }

    protected override void OnCreated()
    {
        flippingPageListener.PageFlipping += UpdateCalendarView;
        Game.Translations.Changed += OnLocalize;
    }

    protected override void OnDestroyed()
    {
        flippingPageListener.PageFlipping -= UpdateCalendarView;
        Game.Translations.Changed -= OnLocalize;
    }

    protected override void OnUpdate() => PlayButton.Icon = ChallengeAds.IconBefore(selectedDate);

    static DateTime FirstOfMonth(DateTime day) => new(day.Year, day.Month, 1);

    bool IsOpen(CalendarDayView dayView) => dayView.Active && !Progress.IsDayPassed(dayView.Day);

    // The grid follows when the leaf starts to turn.
    void TurnMonth(int months, NotebookPage way)
    {
        firstDayOfDisplayedMonth = firstDayOfDisplayedMonth.AddMonths(months);
        notebook.FlipPage(way);
    }

    void UpdateView()
    {
        var month = firstDayOfDisplayedMonth;
        var (passed, days) = (Progress.GetPassedDays(month.Year, month.Month), DateTime.DaysInMonth(month.Year, month.Month));
        foreach (var label in CompletedDaysLabels) label.Text = $"<color=#4876B0>{passed}<#5F5E5C>/{days}";
        MonthPassedGroup.Active = passed == days;
        InProgressGroup.Active = passed != days;
        PrevButtonGroup.Active = HasEarlierMonth;
        NextButtonGroup.Active = HasLaterMonth;
        DebugDcToolsGroup.Active = DebugInfoScreen.DebugDCToolsEnabled;

        var monday = month.AddDays(-((int)(month.DayOfWeek + 6) % 7));
        for (var cell = 0; cell < dayViews.Count; cell++) FillCell(dayViews[cell], monday.AddDays(cell));
        freshlyPassedDay = DateTime.MinValue;
        OnLocalize();
    }

    void FillCell(CalendarDayView dayView, DateTime day)
    {
        if (day.Month != firstDayOfDisplayedMonth.Month || day > DailyChallengeManager.Today)
        {
            dayView.SetInactiveDay(day);
            return;
        }

        dayView.SetActiveDay(day, today: day == DailyChallengeManager.Today);
        if (Progress.IsDayPassed(day)) dayView.SetPassed(freshlyPassed: day == freshlyPassedDay);
        if (day == selectedDate) dayView.Select();
    }

    /// <summary>The latest day that is still open, which is today if that is open; or else the latest of all.</summary>
    void SelectProperDay()
    {
        if ((dayViews.LastOrDefault(IsOpen) ?? dayViews.LastOrDefault(static dayView => dayView.Active)) is not { } proper) return;

        // A day in a month to which the player has turned back is as good as chosen.
        if (!HasLaterMonth) offeredDate = proper.Day;
        SelectDayView(proper);
    }

    void DayItemSelected(DateTime selectedDay)
    {
        selectedDate = selectedDay.Date;
        foreach (var dayView in dayViews) dayView.Select(dayView.Day == selectedDate);
        FillPlayText();
    }

    void OnLocalize()
    {
        if (dailyChallengesProgress == null) return;
        HeaderLabel.Text = Localization.GetCalendarMonthText(firstDayOfDisplayedMonth);
        FillDaysOfWeekLabels();
        FillPlayText();
    }

    void FillDaysOfWeekLabels()
    {
        foreach (var (day, label) in DayOfWeeksLabels.Index()) label.Text = Localization.GetDateText(SomeMonday.AddDays(day), "ddd");
    }

    void FillPlayText() => PlayButton.Text = Progress.GetAttemptsCount(selectedDate) > 0 ? Localization.Text.Replay : Localization.Text.Play;
}

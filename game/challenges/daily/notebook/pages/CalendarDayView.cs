using System.Globalization;
using Blackjack.Look;
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>One cell of the calendar: the number above, the tick of a passed day below.</summary>
public sealed class CalendarDayView(Button button, CalendarColorSettings colors, NotebookSounds sounds, HapticFeedbackEngineEventAdaptor haptics)
    : Component
{
    const float TickTime = 0.28f;
    const float RingTime = 0.45f;

    /// <summary>The ring waits this long, until the notebook has slid onto the table.</summary>
    const float RingAfter = 0.8f;

    /// <summary>The player has tapped it.</summary>
    public event Action<DateTime>? Selected;

    public required PageLabel DayLabel { get; init; }

    public required PageMark CheckedStatus { get; init; }

    public required PageMark TodayRing { get; init; }

    public required SceneObject Highlight { get; init; }

    public DateTime Day { get; private set; }

    /// <summary>It is a day of the month that is shown, and can be played.</summary>
    public bool Active { get; private set; }

    public void SetActiveDay(DateTime day, bool today)
    {
        SetDay(day, today ? colors.TodayDayColor : colors.ActiveDayColor);
        Active = button.Interactable = true;
        TodayRing.Object.Active = today;

        // So that a script can tap a day by its number.
        Object.Name = $"Day_{day.Day}";
    }

    public void SetInactiveDay(DateTime day) => SetDay(day, colors.InactiveDayColor);

    public void SetPassed(bool freshlyPassed)
    {
        CheckedStatus.Object.Active = true;
        if (freshlyPassed) CheckedStatus.Draw(TickTime, sounds.Tick + haptics.PlayHapticDcWinTick);
    }

    public void Select(bool chosen = true) => Highlight.Active = chosen;

    public void OnClick() => Selected?.Invoke(Day);

    public void ResetView()
    {
        (Day, DayLabel.Text, Object.Name) = (DateTime.MinValue, "", "Day");
        Active = button.Interactable = false;
        CheckedStatus.Object.Active = TodayRing.Object.Active = Highlight.Active = false;
    }

    protected override void OnStart()
    {
        if (TodayRing.Object.Active) TodayRing.Draw(RingTime, sounds.Tick, RingAfter);
    }

    void SetDay(DateTime day, Color color)
    {
        ResetView();
        (Day, DayLabel.Text, DayLabel.Color) = (day, day.Day.ToString(CultureInfo.InvariantCulture), color);
    }
}

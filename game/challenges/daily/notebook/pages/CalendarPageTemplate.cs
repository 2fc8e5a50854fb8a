/*
 * Builds the calendar page and returns the CalendarView that runs it. Build prints the grid,
 * creates one CalendarDayView per cell and hands these to the view together with the labels,
 * groups and buttons; only then are the clicks connected, as they call the view's methods.
 * Everything that depends on the date, such as numbers, ticks and which groups are visible, is
 * left empty here and filled by CalendarView. Grid, cells and weekday names share Corner and Cell,
 * so they stay aligned when these change.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;
using static Blackjack.DailyChallenges.PageParts;

namespace Blackjack.DailyChallenges;

/// <summary>Lays out the calendar page. Six rows of days are enough for a long month that starts on a Sunday.</summary>
static class CalendarPageTemplate
{
    const int Columns = 7;
    /// <summary>
    /// The longest case has 6 days before the first and 31 in the month, which makes 37 cells, two
    /// more than five rows hold.
    /// </summary>
    const int Rows = 6;
    const float SecondRow = 37;
    const float BottomRow = 201.4f;

    /// <summary>
    /// The top left corner of the grid, from which MiddleOf measures the cells.
    /// </summary>
    static readonly Vector2 Corner = new(17.5f, 58);
    static readonly Vector2 Cell = new(20.3f, 20.4f);
    static readonly CalendarColorSettings Colors = new(PageColors.FaintPrint, PageColors.Print, PageColors.RedPencil);

    public static CalendarView Build(
        SceneObject page, PageLetters letters, NotebookSounds sounds, HapticFeedbackEngineEventAdaptor haptics, FlippingPageListener flips)
    {
        // The grid measures 142.1 by 122.4. Prints are placed by their middle, hence half the
        // height is added to the corner: 58 + 61.2 = 119.2.
        var grid = Cell * new Vector2(Columns, Rows);
        page.Put("Grid", PagePrints.Grid(grid, Columns, Rows), RightMiddle, Corner.Y + (grid.Y / 2));

        // UnderWay and Complete may share the top row because CalendarView shows just one of them,
        // depending on whether all days of the month are passed. Tools appears only when the debug
        // tools are enabled.
        var (underWay, complete, tools) = (page.Group("UnderWay"), page.Group("Complete"), page.Group("Tools"));
        underWay.Put("Tick", PencilMarks.Tick(0.72f, 1.7f, seed: 4), RightMiddle - 14, TopRow + 0.4f);
        complete.Put("Stamp", letters.Stamp(6.3f, 56, good: true), RightMiddle + 16, TopRow, "Text/DailyChallengeNotebook_Complete", degrees: 4);

        // The cells must be in reading order, since CalendarView puts the first Monday into cell 0
        // and counts on by one day per cell.
        var view = new CalendarView([.. Enumerable.Range(0, Columns * Rows).Select(cell => Day(page, letters, sounds, haptics, cell))], flips)
        {
            HeaderLabel = page.Put("Month", letters.Title(13.6f, 95), RightMiddle, SecondRow - 0.3f),
            CompletedDaysLabels =
            [
                underWay.Put("PassedDays", letters.Number(9.2f, 34, TextAlign.Left), RightMiddle + 10, TopRow),
                complete.Put("AllDays", letters.Number(9.2f, 34), RightMiddle - 28, TopRow),
            ],
            DayOfWeeksLabels =
                [.. Enumerable.Range(0, Columns).Select(day => page.Put("Weekday", letters.Head(5.8f, Cell.X - 2), MiddleOf(day).X, 52.6f))],
            PlayButton = page.Button("Play", letters.Plate(96, 24, 14, gold: true), RightMiddle, BottomRow),
            PrevButtonGroup = page.IconButton(letters, "PreviousMonth", "previous", LeftButtons, SecondRow),
            NextButtonGroup = page.IconButton(letters, "NextMonth", "next", RightButtons, SecondRow),
            DebugDcToolsGroup = tools,
            MonthPassedGroup = complete,
            InProgressGroup = underWay,
        };

        view.PlayButton.Object.OnCostlyClick(view.OnClickPlayButton);
        view.PrevButtonGroup.OnClick(view.OnClickPreviousButton);
        view.NextButtonGroup.OnClick(view.OnClickNextButton);
        page.IconButton(letters, "CloseCalendar", "close", RightButtons, TopRow).OnClick(view.OnClickCloseButton);
        tools.IconButton(letters, "FillDay", "tick", LeftButtons, BottomRow).OnClick(view.OnClickDebugFillDayButton);
        tools.IconButton(letters, "FillMonth", "daily", RightButtons, BottomRow).OnClick(view.OnClickDebugFillMonthButton);
        return view;
    }

    /// <summary>
    /// Whole-number division gives the row and the remainder the column: cell 8 is column 1, row 1,
    /// with its middle at (47.95, 88.6). The weekday names use only the X of the first seven cells.
    /// </summary>
    static Vector2 MiddleOf(int cell) => Corner + (Cell * new Vector2((cell % Columns) + 0.5f, (cell / Columns) + 0.5f));

    static CalendarDayView Day(SceneObject page, PageLetters letters, NotebookSounds sounds, HapticFeedbackEngineEventAdaptor haptics, int cell)
    {
        var day = page.Group("Day", MiddleOf(cell).X, MiddleOf(cell).Y);
        // The touch area fills the whole cell, so neighbours meet without a gap, although the
        // highlight is drawn 1.5 smaller.
        day.Add(new MeshTouch { Size = Cell });
        var view = day.Add(new CalendarDayView(day.Add(new Button()), Colors, sounds, haptics)
        {
            Highlight = day.Put("Chosen", PagePrints.Wash(Cell - new Vector2(1.5f)), 0, 0).Object,
            DayLabel = day.Put("Number", letters.Number(8.2f, Cell.X), 0, -3.1f),
            CheckedStatus = day.Put("Passed", PencilMarks.Tick(0.6f, 2.2f, seed: cell), -0.2f, 5.4f),
            TodayRing = day.Put("Today", PencilMarks.Ring(), 0, -2.9f),
        });
        day.OnClick(view.OnClick);
        return view;
    }
}

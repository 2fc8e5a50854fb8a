/*
 * Assembles the whole notebook in code and returns its controller. Build first creates the book
 * and its six pages, then pairs the pages into spreads, adds the components that move and turn
 * them, and finally fills the pages with their views. Views and animators sit on the book, and the
 * page methods below only place prints and buttons and connect these to a view. The help buttons
 * come last, since they call a view that is created with the notebook.
 */
using System.Globalization;
using Blackjack.Look;
using Engine;
using static Blackjack.DailyChallenges.PageParts;

namespace Blackjack.DailyChallenges;

/// <summary>Builds the notebook with its pencil and its pages. A tall window shows no left page, so none has a control.</summary>
static class NotebookTemplate
{
    public static DailyChallengeNotebook Build(Style style, ChallengeCameraStand camera)
    {
        var book = TablePieces.Shown("Notebook", NotebookModel.Pieces());
        // Nothing in this method activates the book again, so it is returned hidden.
        book.Active = false;
        // One listener is shared: it is added to the book, where the flip clip calls it, and given
        // to the calendar view, which refills its days on the listener's event. With two separate
        // ones the calendar would keep the old month.
        var (letters, sounds, flips) = (new PageLetters(style), new NotebookSounds(book), new FlippingPageListener());
        var (title, calendar, help) = (Add("TitlePage", right: false), Add("CalendarPage", right: true), Add("HelpPage", right: true));
        var (progress, ruled, replay) = (Add("ProgressPage", right: false), Add("RuledPage", right: true), Add("ReplayPage", right: true));
        ruled.Put("Lines", PagePrints.Ruled(new(142, 183.6f), rows: 18), RightMiddle, 121.6f);

        // Left pages are shared on purpose: OpenPages compares the page objects and leaves a page
        // active if the next spread uses it too, as when progress gives way to replay.
        var pages = new OpenPages(new Dictionary<Spread, (PaperPage, PaperPage)>
        {
            [Spread.Calendar] = Pair(title, calendar),
            [Spread.Help] = Pair(title, help),
            [Spread.Progress] = Pair(progress, ruled),
            [Spread.Replay] = Pair(progress, replay),
        }, sounds);
        var motions = book.Add(new Animator(NotebookMotions.Base));
        book.Add(new NotebookOrientationTweaks(motions));
        // The pencil is added to the book, so the places NotebookStand gives it are relative to
        // the book and it travels along.
        book.Add(new NotebookStand(camera, book.Add(TablePieces.Shown("Pencil", PencilModel.Pieces())).Transform));
        book.Add(flips);
        book.Add(pages);
        var haptics = book.Add(new HapticFeedbackEngineEventAdaptor(HapticFeedbackProvider.Shared));

        // The views are on the book, since they work on their pages while those are closed too.
        var notebook = book.Add(new DailyChallengeNotebook(motions, book.Add(new Animator(NotebookMotions.PageFlip)), pages)
        {
            TodayTooltip = book.Add(TitlePage(title, letters)),
            CalendarView = book.Add(CalendarPageTemplate.Build(calendar, letters, sounds, haptics, flips)),
            ProgressView = book.Add(ProgressPageTemplate.Build(progress, letters, sounds)),
            ReplayView = book.Add(ReplayPage(replay, letters)),
            OnBoardingView = book.Add(HelpPage(help, letters)),
        });
        // Calendar and replay page use the same handler; NotebookMotions.Base has a separate
        // transition to help for each, and with it the right way back.
        calendar.IconButton(letters, "Help", "question", LeftButtons, TopRow).OnClick(notebook.OnBoardingView.OnClickShowHelp);
        replay.IconButton(letters, "Help", "question", LeftButtons, TopRow).OnClick(notebook.OnBoardingView.OnClickShowHelp);
        book.WithSounds();
        return notebook;

        SceneObject Add(string name, bool right) => book.Add(Page(name, right));
    }

    /// <summary>
    /// Each page must carry a PaperPage. The exclamation marks check nothing, so a missing one
    /// would only surface as a null when OpenPages refreshes that spread.
    /// </summary>
    static (PaperPage, PaperPage) Pair(SceneObject left, SceneObject right) => (left.Get<PaperPage>()!, right.Get<PaperPage>()!);

    static DailyChallengeTooltipActivator TitlePage(SceneObject page, PageLetters letters)
    {
        page.Put("Suits", PagePrints.Suits(), LeftMiddle, 36);
        page.Put("Title", letters.Title(22.5f, 126, lines: 2), LeftMiddle, 72.5f, "Text/DailyChallengeNotebook_Title");
        page.Put("Rule", PagePrints.Rule(92), LeftMiddle, 101);
        page.Put("Motto", letters.Paragraph(9.6f, 134, 30), LeftMiddle, 123.5f, "Text/DailyChallengeNotebook_Motto");

        // The parts of the slip are placed relative to this group, so they share its position and
        // its tilt of 3.2 degrees.
        var slip = page.Group("TodayTooltip", LeftMiddle, 178, degrees: 3.2f);
        slip.Put("Slip", PagePrints.Slip(new(106, 46)), 0, 0);
        slip.Put("Underline", PencilMarks.Underline(), 0, 17.4f);
        return new(slip, slip.Put("Message", letters.Hand(13, 94, 42), -1, -1));
    }

    static DailyChallengeReplayView ReplayPage(SceneObject page, PageLetters letters)
    {
        page.Put("Title", letters.Title(19, 134), RightMiddle, 62, "Text/DailyChallengeNotebook_LostTitle");
        page.Put("Rule", PagePrints.Rule(92), RightMiddle, 79);
        page.Put("Message", letters.Paragraph(9.6f, 120, 30), RightMiddle, 100.5f, "Text/DailyChallengeNotebook_LostMessage");

        var replay = page.Button("Replay", letters.Plate(112, 26, 14, gold: true), RightMiddle, 143, Localization.Text.Replay.Name);
        var back = page.Button("BackToCalendar", letters.Plate(112, 22, 10.6f), RightMiddle, 176, "Text/DailyChallengeNotebook_BackToCalendar");
        // The view takes the replay plate in its constructor, so the plate has to exist first and
        // the clicks can be connected only afterwards.
        var view = new DailyChallengeReplayView(replay);
        replay.Object.OnCostlyClick(view.OnClickReplayButton);
        back.Object.OnClick(view.OnClickBackToCalendarButton);
        return view;
    }

    static DailyChallengeOnBoardingView HelpPage(SceneObject page, PageLetters letters)
    {
        page.Put("Title", letters.Title(17, 134), RightMiddle, 40, "Text/DailyChallengeNotebook_HelpTitle");
        page.Put("Rule", PagePrints.Rule(92), RightMiddle, 56);
        for (var step = 1; step <= 3; step++)
        {
            // The steps stand at 83, 122 and 161. A fourth would land at 200, on top of the button
            // at 201.4. The step number also picks the translation key.
            var y = 44 + (step * 39);
            page.Put("Number", letters.Hand(22, 16, 28), 28, y).Text = step.ToString(CultureInfo.InvariantCulture);
            page.Put("Step", letters.Paragraph(8.6f, 116, 32, TextAlign.Left, leading: 1.18f), 101, y, $"Text/DailyChallengeNotebook_HelpStep{step}");
        }

        // Both buttons end in the same OnClickClose, which clears ViewEnabled and raises Closed;
        // turning the page back is left to whoever listens.
        var view = new DailyChallengeOnBoardingView();
        page.IconButton(letters, "CloseHelp", "close", RightButtons, TopRow).OnClick(view.OnClickClose);
        page.Button("GotIt", letters.Plate(96, 22, 10.6f), RightMiddle, 201.4f, "Text/DailyChallengeNotebook_HelpDone")
            .Object.OnClick(view.OnClickClose);
        return view;
    }
}

/*
 * Builds the progress page once, with the printed table first, then the rows, the stamps and the
 * date, and hands the parts to the view that fills them in. Places are middles in millimetres, so
 * the table, the headings and the rows are all worked out from the same few constants. Rows are
 * groups of their own, and their labels are placed relative to the middle of the row.
 */
using System.Globalization;
using System.Numerics;
using Blackjack.Look;
using Engine;
using static Blackjack.DailyChallenges.PageParts;

namespace Blackjack.DailyChallenges;

/// <summary>Lays out the page on which a challenge is noted.</summary>
static class ProgressPageTemplate
{
    /// <summary>
    /// The view gets exactly this many rows. A challenge with more rounds makes it log an error,
    /// and the extra rounds go without notes.
    /// </summary>
    const int Rows = 5;
    const float Top = 55;
    const float RowHeight = 27.2f;
    const float Width = 142;

    // The middles of the columns.
    const float Number = 17.2f;
    /// <summary>
    /// Each column's middle follows from the lines of the table, which are measured from its left
    /// edge at 82 - 142 / 2 = 11. The lines at 12.5 and 51 thus lie at 23.5 and 62 on the page,
    /// with 42.75 between them. Move a line and its neighbouring columns have to move too.
    /// </summary>
    const float Player = 42.7f;
    const float Dealer = 75.2f;
    const float Answer = 110.2f;
    const float Mark = 143;

    public static DailyChallengeProgressView Build(SceneObject page, PageLetters letters, NotebookSounds sounds)
    {
        page.Put("Rule", PagePrints.Rule(100), LeftMiddle, 33);
        // Top is the upper edge but Put wants the middle: 55 + 5 * 27.2 / 2 = 123.
        page.Put("Table", PagePrints.Table(new(Width, Rows * RowHeight), [12.5f, 51, 77.5f, 121], Rows), LeftMiddle, Top + (Rows * RowHeight / 2));
        page.Put("You", letters.Head(7, 32), Player, Top - 7.4f, "Text/DailyChallengeNotebook_You");
        page.Put("Dealer", letters.Head(7, 29), Dealer - 1, Top - 7.4f, "Text/DailyChallengeNotebook_Dealer");
        page.Put("Answer", letters.Head(7, 36), Answer + 1.5f, Top - 7.4f, "Text/DailyChallengeNotebook_Answer");

        var rows = Enumerable.Range(0, Rows).Select(round => Row(page, letters, sounds, round)).ToArray();
        // The outer group holds the place and the slant, and the inner one is left to the
        // randomiser, so that the two don't mix. Both stamps share it.
        var stamps = page.Group("StampPlace", 100, 210, degrees: 5).Group("Stamps");
        stamps.Add(new StampPositionRandomiser(stamps.Transform) { RandomXOffset = 4, RandomYOffset = 1, RandomAngle = 2 });
        return new(rows, sounds)
        {
            MonthLabel = page.Put("Date", letters.Title(13.6f, Width), LeftMiddle, 20),
            PassedStamp = stamps.Put("PassedStamp", letters.Stamp(11.5f, 92, good: true), 0, 0, "Text/DailyChallengeNotebook_Passed"),
            LostStamp = stamps.Put("LostStamp", letters.Stamp(11.5f, 92, good: false), 0, 0, "Text/DailyChallengeNotebook_Lost"),
        };
    }

    static DailyChallengeProgressCellView Row(SceneObject page, PageLetters letters, NotebookSounds sounds, int round)
    {
        // The half puts the group in the middle of its row: 68.6 for the first round and 177.4 for
        // the fifth.
        var row = page.Group($"Round_{round + 1}", 0, Top + ((round + 0.5f) * RowHeight));
        var highlight = row.Put("Current", PagePrints.Wash(new Vector2(Width + 2.5f, RowHeight - 1)), LeftMiddle, 0);
        var number = row.Put("Number", letters.Head(8, 12), Number, 0);
        number.Text = (round + 1).ToString(CultureInfo.InvariantCulture);
        return row.Add(new DailyChallengeProgressCellView(sounds)
        {
            Highlight = highlight.Object,
            NumberLabel = number,

            // From the left, so that the first card stays where it is when the second is added.
            PlayerLabel = row.Put("Cards", letters.Hand(18, 32, 24, TextAlign.Left), Player, -0.6f),
            DealerLabel = row.Put("OpenCard", letters.Hand(18, 22, 24), Dealer - 1, -0.6f),
            ActionLabel = row.Put("Given", letters.Hand(17, 38, 24), Answer - 0.8f, -0.6f),
            DoneGroup = row.Put("Right", PencilMarks.Tick(1.25f, 1.7f, seed: round + 3), Mark, 0),
            FailedGroup = row.Put("Wrong", PencilMarks.Cross(), Mark, 0),
        });
    }
}

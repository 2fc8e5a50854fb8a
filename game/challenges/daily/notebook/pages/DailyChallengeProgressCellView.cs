/*
 * Notes one round in the notebook while it is played. Card ranks are added one by one to the
 * player's or the dealer's label, then the answer is pencilled, and a tick or a cross is drawn
 * when that writing ends. The answer is also kept in a field, so that it can be written again when
 * the language changes. ResetState makes the row blank and faint for another attempt.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>One round's row, in which the pencil notes the cards, the answer and whether it was right.</summary>
public sealed class DailyChallengeProgressCellView(NotebookSounds sounds) : Component
{
    const float MarkTime = 0.3f;

    Answer? answer;

    /// <summary>Faint until the round is reached.</summary>
    public required PageLabel NumberLabel { get; init; }

    public required PageLabel PlayerLabel { get; init; }

    public required PageLabel DealerLabel { get; init; }

    public required PageLabel ActionLabel { get; init; }

    public required PageMark DoneGroup { get; init; }

    public required PageMark FailedGroup { get; init; }

    /// <summary>Marks the round that is being played.</summary>
    public required SceneObject Highlight { get; init; }

    public void SetCurrent(bool current)
    {
        Highlight.Active = current;
        // Colour changes only on the way in. A row that loses the highlight keeps it, so rounds
        // already reached stay strong until ResetState makes them faint.
        if (current) NumberLabel.Color = PageColors.Heads;
    }

    public void AddCardInfo(Rank rank, bool isPlayerCard)
    {
        var label = isPlayerCard ? PlayerLabel : DealerLabel;
        // The first rank is written bare and the next one after a comma: an 8 and then a 5 read
        // "8, 5".
        label.Write((label.Text == "" ? "" : ", ") + rank.GetOneLetterShortName(), sounds.Letter);
    }

    /// <returns>The seconds until the pencil is done.</returns>
    public float SetStatus(Answer answer, bool isRightAnswer)
    {
        this.answer = answer;
        ActionLabel.Text = "";
        ActionLabel.Object.Active = true;
        DoneGroup.Object.Active = isRightAnswer;
        FailedGroup.Object.Active = !isRightAnswer;

        var written = ActionLabel.Write(Localization.Text.GetDCRoundAnswerText(answer), sounds.Letter);
        (isRightAnswer ? DoneGroup : FailedGroup).Draw(MarkTime, isRightAnswer ? sounds.Tick : sounds.Cross, after: written);
        // The mark starts when the writing ends, so the times add up: 0.5 s of writing gives 0.8
        // s.
        return written + MarkTime;
    }

    public void ResetState()
    {
        answer = null;
        NumberLabel.Color = PageColors.FaintHeads;
        PlayerLabel.Text = DealerLabel.Text = ActionLabel.Text = "";
        ActionLabel.Object.Active = DoneGroup.Object.Active = FailedGroup.Object.Active = Highlight.Active = false;
    }

    public void OnLocalize()
    {
        if (answer is { } given) ActionLabel.Text = Localization.Text.GetDCRoundAnswerText(given);
    }
}

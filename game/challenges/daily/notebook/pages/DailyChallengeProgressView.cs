/*
 * Runs the notes of a whole challenge by passing each card and answer to the row of its round.
 * Initialize sets the day and shows as many rows as there are rounds, SetCurrentRound picks the
 * row that AddCardInfo writes to, and SetStatusForRound closes a round. When the attempt is over,
 * a stamp falls after the last pencil mark. A language change rewrites the date and the answers
 * already given.
 */
using Blackjack.Look;
using Engine;
using Kestrune.Logging;

namespace Blackjack.DailyChallenges;

/// <summary>The page with the date of the challenge, a row for each round, and the stamp at its end.</summary>
public sealed class DailyChallengeProgressView(IReadOnlyList<DailyChallengeProgressCellView> cellViews, NotebookSounds sounds) : Component
{
    int currentRound;
    DateTime currentDay;

    public required IShowsText MonthLabel { get; init; }

    public required PageMark PassedStamp { get; init; }

    public required PageMark LostStamp { get; init; }

    public void Initialize(DateTime day, int roundsCount)
    {
        currentDay = day;
        OnLocalize();
        if (roundsCount > cellViews.Count)
        {
            Log.Error($"[BJ-GAMEPLAY] DailyChallengeProgressView: Trying to display progress with {roundsCount} numbers of rounds. "
                + $"But the view has only {cellViews.Count} cells.");
        }

        ResetState();
        for (var round = 0; round < cellViews.Count; round++) cellViews[round].Object.Active = round < roundsCount;
    }

    public void SetCurrentRound(int round)
    {
        currentRound = round;
        Highlight(round);
    }

    public void AddCardInfo(Rank rank, bool isPlayerCard) => Row(currentRound)?.AddCardInfo(rank, isPlayerCard);

    public void SetStatusForRound(RoundProgressInfo info)
    {
        // A round without a row takes no time to write, so its stamp falls at once.
        var written = Row(info.Round)?.SetStatus(info.Answer, info.IsAnswerRight) ?? 0;
        // Only a right answer with rounds still to come goes on without a stamp. Of five rounds, a
        // wrong answer in round 1 brings the lost stamp, and a right one in round 4 the passed
        // stamp.
        if (info is { IsAnswerRight: true, IsLastRound: false }) return;

        // No row has the index -1, so this switches every highlight off.
        Highlight(round: -1);
        var stamp = info.IsAnswerRight ? PassedStamp : LostStamp;
        stamp.Object.Active = true;
        stamp.Fall(sounds.Stamp, after: written);
    }

    public void ResetState()
    {
        for (var round = 0; round < cellViews.Count; round++) ResetRoundState(round);
    }

    public void ResetRoundState(int round)
    {
        Row(round)?.ResetState();
        // The stamps belong to the whole page, but they must go even when a single round is
        // cleared, or the old result would lie over the new attempt.
        PassedStamp.Object.Active = LostStamp.Object.Active = false;
    }

    protected override void OnCreated() => Game.Translations.Changed += OnLocalize;

    protected override void OnDestroyed() => Game.Translations.Changed -= OnLocalize;

    /// <summary>Null for a round that the page has no room for; that one is played without notes.</summary>
    DailyChallengeProgressCellView? Row(int round) => cellViews.ElementAtOrDefault(round);

    void Highlight(int round)
    {
        for (var row = 0; row < cellViews.Count; row++) cellViews[row].SetCurrent(row == round);
    }

    void OnLocalize()
    {
        // The day has its default value until Initialize is called, and a language change before
        // that must not write a date.
        if (currentDay != DateTime.MinValue) MonthLabel.Text = Localization.GetOrdinalDate(currentDay);
        foreach (var row in cellViews) row.OnLocalize();
    }
}

using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>A win is celebrated and paid and leads to the calendar; a loss leads to the replay page.</summary>
/// <param name="reward">Only the first win of a day has one.</param>
public sealed class DailyChallengeEndedAction(
    bool playerWon,
    ChallengeReward? reward,
    DailyChallengeManager dailyChallengeManager,
    DailyChallengeTableController table,
    DailyChallengesGameScreen gameScreen,
    HapticFeedbackManager hapticFeedbackManager) : BlackjackAction
{
    static readonly TimeSpan BeforeTheReward = TimeSpan.FromSeconds(0.5);
    static readonly TimeSpan AfterTheWin = TimeSpan.FromSeconds(2);

    public override double TimeLimit => double.PositiveInfinity;

    /// <summary>A message may take the player to another table at any moment.</summary>
    bool Left => !table.ActiveAndEnabled;

    static GameClock Clock => RunningGame.Current.Clock;

    /// <summary>What to play after a win: the latest open day, looking back one month's length from the end of the won day's month.</summary>
    public static DateTime NextDayToPlay(DateTime wonDay, DailyChallengeManager manager)
    {
        var days = DateTime.DaysInMonth(wonDay.Year, wonDay.Month);
        var (endOfMonth, today) = (new DateTime(wonDay.Year, wonDay.Month, days), DailyChallengeManager.Today);
        var (start, earliest) = (endOfMonth < today ? endOfMonth : today, manager.GetDailyChallengesMinDate());
        return Enumerable.Range(0, days).Select(back => start.AddDays(-back))
            .FirstOrDefault(day => day >= earliest && !manager.DailyChallengesProgress.IsDayPassed(day), start);
    }

    public override void Execute() => FinishAfter(async () =>
    {
        if (playerWon) await Celebrate();
        if (Left) return;

        gameScreen.UpdateCreditLabel();
        table.Notebook.SetWinStatus(playerWon);
        await table.Notebook.PlayAnimation(DailyChallengeNotebook.Animation.EndChallenge);

        // Wait for a gift that may have opened meanwhile. With the calendar pushed above it, its button would close the calendar.
        while (playerWon && !Left && BlackjackApplication.Navigation.Stack[^1] != gameScreen) await Clock.NextFrame();
        if (Left) return;

        table.Notebook.ReplayView.SetViewActive(!playerWon);
        if (playerWon) DailyChallengesCalendarScreen.Open(NextDayToPlay(table.ChallengeDay, dailyChallengeManager), table.ChallengeDay);
        hapticFeedbackManager.UpdateRemoteConfig(BlackjackConfig.HapticEnabled);
        table.EndGameCleanup();
    });

    async Task Celebrate()
    {
        gameScreen.ShowRoundResult(playerWon: true, lastRound: true);
        hapticFeedbackManager.Trigger("dc_win");
        await Clock.Delay(BeforeTheReward);
        if (reward != null) await Pay(reward);
        table.WinIsToBeShown = false;
        await Clock.Delay(AfterTheWin);
    }

    async Task Pay(ChallengeReward earned)
    {
        if (!earned.Pay()) return;
        var chips = earned.Chips;
        if (BlackjackConfig.DcRewardPopupEnabled && !Left
            && await BlackjackApplication.Navigation.Push<DailyChallengeRewardScreen, DailyChallengeRewardScreenIntent>(new(chips)).CloseTask)
        {
            chips *= 2;
        }

        if (!Left) RewardVisualizer.Instance.ShowDcReward(chips);
        ChallengeReward.Report(chips);
    }
}

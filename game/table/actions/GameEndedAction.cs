/*
 * Runs the counting, the table's end of the round and the banner as separate parts, so a failure
 * in one does not hold up the others.
 */
namespace Blackjack;

/// <summary>Counts the round and begins the next one.</summary>
public sealed class GameEndedAction(BlackjackTableController table, PlayerProfile profile) : BlackjackAction
{
    static BlackjackApplication Application => BlackjackApplication.Instance;

    public override void Execute() => FinishAfter(Count, table.EndGame, static () => TableBannerManager.Instance.HandlePlayBanner());

    void Count()
    {
        GameStatistics.TotalGameCount++;
        BlackjackAnalytics.Instance.LogNumberCompletedGames();
        Application.LiveOpsAttributes.HandPlayed();
        // Credit equal to the smallest denomination does not count as the limit.
        if (Application.TableConfig is RegularGameTableConfig config && profile.Credit < config.MinDenomination)
        {
            BlackjackAnalytics.Instance.LogCreditLimit();
        }
    }
}

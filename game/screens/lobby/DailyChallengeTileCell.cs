/*
 * Fills the lobby's daily challenge tile and reports a click on it with its table. ModelUpdated
 * sets the lock and the reward, then calls ShowDay for the date and the month's count. ShowDay
 * also runs alone on Storage.NewDay, from creation until destruction.
 */
using System.Globalization;
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack.Lobby;

/// <summary>The daily challenge in the lobby: the latest day that is still to be passed, its reward, and how its month is going.</summary>
public sealed class DailyChallengeTileCell : ListViewCell<TableConfig>
{
    public required TileLock tileLock;
    public required Button button;
    public required IShowsText rewardLabel;
    public required IShowsText completedDaysLabel;
    public required IShowsText dateLabel;

    public event Action<TableConfig>? Clicked;

    static DailyChallengeManager DailyChallengeManager => BlackjackApplication.Instance.DailyChallengeManager;

    public void OnButtonClicked() => Clicked?.Invoke(Model!);

    /// <summary>
    /// ShowDay reads nothing from the model, so a new day may come before one is set. OnDestroyed
    /// must take the handler off, or the event would go on calling a destroyed cell.
    /// </summary>
    protected override void OnCreated() => Storage.NewDay += ShowDay;

    protected override void OnDestroyed() => Storage.NewDay -= ShowDay;

    protected override void ModelUpdated()
    {
        var locked = BlackjackApplication.Instance.PlayerProfile.Level < Model!.UnlockLevel;
        tileLock.Show(locked, Model.UnlockLevel);
        button.Interactable = !locked;
        rewardLabel.Text = DailyChallengeManager.DcReward.GetDelimiterFormattedNumber();
        ShowDay();
    }

    void ShowDay()
    {
        var day = DailyChallengeManager.GetTheMostRecentAvailableDay();
        dateLabel.Text = day.ToString("d", CultureInfo.CurrentCulture);
        // Both numbers follow the month of the day shown, not today's: a day in April gives /30
        // even once May has begun.
        var passed = DailyChallengeManager.DailyChallengesProgress.GetPassedDays(day.Year, day.Month);
        completedDaysLabel.Text = $"{passed}/{DateTime.DaysInMonth(day.Year, day.Month)}";
    }
}

/*
 * Turns taps into calls on the table. Decisions go through Play, which drops them while LockUI is
 * set and clears the buttons and hints first. Changes to the bet check the lock themselves, then
 * switch the view before they touch the bet or its buttons.
 */
using Engine;

namespace Blackjack;

public sealed partial class GameScreen
{
    static readonly TimeSpan ToBetView = TimeSpan.FromSeconds(1);

    public void OnClickDeal() => Play(table.PlaceBet);

    public void OnClickHit() => Play(table.Hit);

    public void OnClickStand() => Play(table.Stand);

    public void OnClickSplit() => Play(table.Split);

    public void OnClickDouble() => Play(table.DoubleDown);

    /// <summary>
    /// Asking for a hint is no decision, so it skips Play and leaves the buttons up.
    /// </summary>
    public void OnClickHint() => table.ShowHint();

    public void OnClickInsurance(bool yes) => InsuranceAnswered?.Invoke(yes);

    public void OnClickClear()
    {
        if (LockUI) return;
        SwitchToBetMode();
        table.ClearBet();
    }

    public void OnClickAutoDeal()
    {
        if (LockUI) return;
        table.SetAutoDealStatus(true);
        StopAutoDealGroup.Active = true;
        // Play checks LockUI once more, so the deal still depends on the lock after auto-deal is
        // on.
        OnClickDeal();
    }

    public void OnClickStopAutoDeal()
    {
        // No look at LockUI here: auto-deal can be stopped while the table is busy.
        DisableAutoDeal();
        table.SetAutoDealStatus(false);
    }

    public async void OnClickChipStack()
    {
        if (LockUI) return;
        HideBetButtons();
        SwitchToBetMode();
        await Game.Clock.Delay(ToBetView);
        // By now the mode is normally Bet, so Clear and Deal return but ChipStack does not.
        if (this.Exists()) UpdateBetButtons();
    }

    /// <summary>One decision at a time: the buttons go with the first tap.</summary>
    void Play(Action decision)
    {
        if (LockUI) return;
        // Cleared before the decision runs, so that buttons the decision itself switches on stay
        // on.
        DisableAllButtons();
        DisableAllHints();
        decision();
    }

    void OnClickSettings() => Navigation.Push<SettingsScreen, SettingsScreenIntent>(new(OpenedInDailyChallenge: false));

    static void OnClickDailyChallenge() =>
        BlackjackApplication.Instance.GoToDailyChallenge(new() { Source = BlackjackApplication.Instance.TableConfig?.TableId }).Forget();

    /// <summary>A level that is being celebrated may open the lobby itself.</summary>
    void OnClickLobby()
    {
        if (!TopBar.ExperienceBar.IsCelebrating) BlackjackApplication.OpenLobby(new());
    }
}

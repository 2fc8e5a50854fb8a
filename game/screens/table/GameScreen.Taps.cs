using Engine;

namespace Blackjack;

public sealed partial class GameScreen
{
    static readonly TimeSpan ToBetView = TimeSpan.FromSeconds(1);

    void ListenToTaps()
    {
        OnTap("Deal", OnClickDeal);
        OnTap("Hit", () => Play(table.Hit));
        OnTap("Stand", () => Play(table.Stand));
        OnTap("Split", () => Play(table.Split));
        OnTap("Double", () => Play(table.DoubleDown));
        OnTap("Clear", OnClickClear);
        OnTap("AutoDeal", OnClickAutoDeal);
        OnTap("StopAutoDeal", OnClickStopAutoDeal);
        OnTap("ChipStack", OnClickChipStack);
        OnTap("Hint", () => table.ShowHint());
        OnTap("InsureYes", () => InsuranceAnswered?.Invoke(true));
        OnTap("InsureNo", () => InsuranceAnswered?.Invoke(false));
    }

    void OnTap(string control, Action action)
    {
        if (Find(control)?.Get<Button>() is { } button) button.Clicked += action;
    }

    /// <summary>One decision at a time: the buttons go with the first tap.</summary>
    void Play(Action decision)
    {
        if (LockUI) return;
        DisableAllButtons();
        DisableAllHints();
        decision();
    }

    void OnClickDeal() => Play(table.PlaceBet);

    void OnClickClear()
    {
        if (LockUI) return;
        SwitchToBetMode();
        table.ClearBet();
    }

    void OnClickAutoDeal()
    {
        if (LockUI) return;
        table.SetAutoDealStatus(true);
        Show("StopAutoDeal", true);
        OnClickDeal();
    }

    void OnClickStopAutoDeal()
    {
        DisableAutoDeal();
        table.SetAutoDealStatus(false);
    }

    async void OnClickChipStack()
    {
        if (LockUI) return;
        HideBetButtons();
        SwitchToBetMode();
        await Game.Clock.Delay(ToBetView);
        if (this.Exists()) UpdateBetButtons();
    }

    void OnClickSettings() => Navigation.Push<LanguageScreen>();
}

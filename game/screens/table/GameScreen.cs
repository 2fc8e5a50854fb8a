using Engine;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>
/// The display around a regular table. It knows no rules: the table says what is shown, and hears what the player taps. The taps
/// are in GameScreen.Taps.cs.
/// </summary>
public sealed partial class GameScreen : UIScreen<GameScreenIntent>
{
    static readonly TimeSpan ResultTime = TimeSpan.FromSeconds(2);
    static readonly string[] ResultGroups = ["Won", "Lost", "Push", "Blackjack", "Busted", "InsuranceLost"];

    readonly Dictionary<string, SceneObject?> controls = [];
    PlayerProfile profile = null!;
    BlackjackTableController table = null!;
    UITopBar topBar = null!;
    HintTooltipActivator hintTooltip = null!;
    MainScreenMode mode;

    /// <summary>The banner has been seen long enough; it goes right after this call.</summary>
    public event Action? ShowHandResultAnimationPlayed;

    public event Action<bool>? InsuranceAnswered;

    /// <summary>The table is showing something; most taps have to wait.</summary>
    public bool LockUI { get; set; }

    static GameSettings GameSettings => BlackjackApplication.GameSettings;

    public void SetButtonActive(MainScreenButton button, bool active)
    {
        Show(button.ToString(), active);
        if (button == MainScreenButton.Deal) Show("AutoDeal", active);
    }

    public void DisableAllButtons()
    {
        foreach (var button in Enum.GetValues<MainScreenButton>()) SetButtonActive(button, false);
    }

    public void HideBetButtons()
    {
        SetButtonActive(MainScreenButton.Clear, false);
        SetButtonActive(MainScreenButton.Deal, false);
        SetButtonActive(MainScreenButton.ChipStack, false);
    }

    public void UpdateBetButtons()
    {
        if (!table.WaitingForBet) return;
        var bets = table.DealBet > 0;
        SetButtonActive(MainScreenButton.Clear, bets);
        SetButtonActive(MainScreenButton.Deal, bets);
        SetButtonActive(MainScreenButton.ChipStack, bets && mode == MainScreenMode.Game);
    }

    public void SwitchToBetMode() => SwitchTo(MainScreenMode.Bet);

    public void SwitchToGameMode() => SwitchTo(MainScreenMode.Game);

    public void ShowWaitingForBet(bool show) => Show("WaitingForBet", show);

    public void SetLobbyButtonStatus(bool active) => topBar.SetLobbyButtonActive(active);

    public void UpdateDailyChallengeButton() => topBar.UpdateDailyChallengeButton();

    /// <summary>There is no shop yet that would sell a table without ads.</summary>
    public void UpdateAdsRemovalButton() => topBar.UpdateAdsRemovalButton(isEnabled: false, item: null);

    public void DisableAutoDeal() => Show("StopAutoDeal", false);

    public void ShowWon(long winnings) => ShowResult("Won", winnings);

    public void ShowBlackjack(long winnings) => ShowResult("Blackjack", winnings);

    public void ShowBusted() => ShowResult("Busted");

    public void ShowLost() => ShowResult("Lost");

    public void ShowPush() => ShowResult("Push");

    public void ShowInsuranceLost() => ShowResult("InsuranceLost");

    public void PlayHintOnButton(MainScreenButton button)
    {
        if (button is MainScreenButton.Hit or MainScreenButton.Stand or MainScreenButton.Split or MainScreenButton.Double or MainScreenButton.InsureNo)
            Find(button.ToString())?.Get<HintEffect>()?.Play();
    }

    public void DisableAllHints()
    {
        foreach (var hint in Object.GetBelow<HintEffect>()) hint.Stop();
    }

    public void SetHintTooltipStatus(bool active) => hintTooltip.SetTimerActive(active);

    public void DebugShowMercyLed(bool status) => topBar.SetMercyDebugActive(status && DebugInfoScreen.DebugMercyMechanicEnabled);

    public void UpdateCreditLabel() => topBar.UpdateCreditLabel();

    public void UpdateCreditLabel(long addedValue) => topBar.UpdateCreditLabel(addedValue);

    public void XpUpdated() => topBar.UpdateXp();

    public override void OnSuspend()
    {
        base.OnSuspend();
        topBar.OnSuspend();
    }

    public override void OnResume()
    {
        base.OnResume();
        topBar.OnResume();
        UpdateAdsRemovalButton();
    }

    public override void OnAndroidBackPressed() => BlackjackApplication.Instance.OnAndroidQuit();

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        profile = Intent.Profile;
        table = Intent.Table;
        topBar = Object.GetBelow<UITopBar>()[0];
        hintTooltip = Object.GetBelow<HintTooltipActivator>()[0];
        ListenToTaps();
        DisableAllButtons();
        topBar.Initialize(profile, Intent.DailyChallengeManager, Intent.QuestManager, Intent.HapticFeedbackManager);
        topBar.SettingsButtonClicked += OnClickSettings;
        profile.LevelUp += OnLevelUp;
        Intent.QuestManager.QuestsUpdated += topBar.UpdateQuestButtons;
        DisableAutoDeal();
        ShowMode(MainScreenMode.Bet);
    }

    protected override void OnDestroyed()
    {
        if (Intent == null!) return;
        profile.LevelUp -= OnLevelUp;
        Intent.QuestManager.QuestsUpdated -= topBar.UpdateQuestButtons;
    }

    protected override void OnUpdate() => topBar.SetDeckDebugActive(DebugInfoScreen.DebugDeckEnabled);

    void SwitchTo(MainScreenMode next)
    {
        if (next == MainScreenMode.Bet) CameraModeSwitcher.Instance.SwitchToBetMode();
        else CameraModeSwitcher.Instance.SwitchToGameMode();
        ShowMode(next);
    }

    void ShowMode(MainScreenMode next)
    {
        mode = next;
        Show("BetShade", next == MainScreenMode.Bet);
        Show("ActionShade", next == MainScreenMode.Game);
    }

    /// <summary>Two results may follow so closely that the first one's end hides both.</summary>
    async void ShowResult(string group, long? winnings = null)
    {
        if (winnings is { } amount)
        {
            Find(group)!.Find("Winnings")!.Get<IShowsText>()!.Text = TextExtensions.GetDelimiterFormattedNumber(amount);
        }

        Show(group, true);
        await Game.Clock.Delay(ResultTime);
        if (!this.Exists()) return;
        ShowHandResultAnimationPlayed?.Invoke();
        foreach (var result in ResultGroups) Show(result, false);
    }

    void OnLevelUp(int level) => topBar.UpdateQuestButtons();

    void Show(string control, bool shown)
    {
        if (Find(control) is { } found) found.Active = shown;
    }

    SceneObject? Find(string control)
    {
        if (!controls.TryGetValue(control, out var found)) controls[control] = found = Object.Find(control);
        return found;
    }
}

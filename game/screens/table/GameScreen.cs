/*
 * Shows what the table reports and keeps the screen in one of two modes, betting or playing.
 * OnScreenLoading takes the player and the table from the intent and subscribes to the services;
 * OnDestroyed takes those subscriptions back. In between, the table calls the public methods to
 * show buttons, hints and results, while taps go back to it. A result ends with an event that
 * tells listeners its time is over.
 */
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>
/// The display around a regular table. It knows no rules: the table says what is shown, and hears what the player taps. The taps
/// are in GameScreen.Taps.cs.
/// </summary>
public sealed partial class GameScreen : UIScreen<GameScreenIntent>
{
    /// <summary>
    /// Used both for the banner itself and for the wait that follows it, so the two end together.
    /// </summary>
    static readonly TimeSpan ResultTime = TimeSpan.FromSeconds(2);

    /// <summary>
    /// Null until OnScreenLoading has run; methods that use the profile or the table must not be
    /// called before.
    /// </summary>
    PlayerProfile profile = null!;
    BlackjackTableController table = null!;
    MainScreenMode mode;

    /// <summary>The banner has been seen long enough; it goes right after this call.</summary>
    public event Action? ShowHandResultAnimationPlayed;

    /// <summary>
    /// Raised with true for yes and false for no. A tap with no listener is dropped.
    /// </summary>
    public event Action<bool>? InsuranceAnswered;

    /// <summary>The table is showing something; most taps have to wait.</summary>
    public bool LockUI { get; set; }

    static GameSettings GameSettings => BlackjackApplication.GameSettings;

    public void SetButtonActive(MainScreenButton button, bool active)
    {
        // A button that is not in the dictionary is passed over without an error.
        if (Buttons.TryGetValue(button, out var control)) control.Active = active;
        // Auto-deal is not in the dictionary, so it follows Deal here. DisableAllButtons and
        // HideBetButtons thus hide it as well.
        if (button == MainScreenButton.Deal) AutoDealButton.Active = active;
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
        // Outside betting the buttons belong to the decisions, so nothing is touched, not even to
        // hide them.
        if (!table.WaitingForBet) return;
        var bets = table.DealBet > 0;
        SetButtonActive(MainScreenButton.Clear, bets);
        SetButtonActive(MainScreenButton.Deal, bets);
        // This button leads back to the bet view and is of use only away from it. With a bet of
        // 50, Game mode shows all three buttons and Bet mode only Clear and Deal; with a bet of 0
        // none is shown.
        SetButtonActive(MainScreenButton.ChipStack, bets && mode == MainScreenMode.Game);
    }

    public void SwitchToBetMode()
    {
        CameraModeSwitcher.Instance.SwitchToBetMode();
        ShowMode(MainScreenMode.Bet);
    }

    public void SwitchToGameMode()
    {
        CameraModeSwitcher.Instance.SwitchToGameMode();
        ShowMode(MainScreenMode.Game);
    }

    public void ShowWaitingForBet(bool show) => WaitingForBetGroup.Active = show;

    public void SetLobbyButtonStatus(bool active) => TopBar.SetLobbyButtonActive(active);

    public void UpdateDailyChallengeButton() => TopBar.UpdateDailyChallengeButton();

    public void DisableAutoDeal() => StopAutoDealGroup.Active = false;

    public void ShowWon(long winnings) => ShowWinnings(WonGroup, winnings);

    public void ShowBlackjack(long winnings) => ShowWinnings(BlackjackGroup, winnings);

    public void ShowBusted() => ShowResult(BustedGroup);

    public void ShowLost() => ShowResult(LostGroup);

    public void ShowPush() => ShowResult(PushGroup);

    public void ShowInsuranceLost() => ShowResult(InsuranceLostGroup);

    /// <summary>
    /// Buttons without an effect, such as Deal or InsureYes, are ignored.
    /// </summary>
    public void PlayHintOnButton(MainScreenButton button) => HintEffectOn(button)?.Play();

    public void DisableAllHints()
    {
        foreach (var button in Buttons.Keys) HintEffectOn(button)?.Stop();
    }

    public void SetHintTooltipStatus(bool active) => HintTooltip.SetTimerActive(active);

    /// <summary>
    /// The table's wish alone is not enough: the debug switch must be on too.
    /// </summary>
    public void DebugShowMercyLed(bool status) => TopBar.SetMercyDebugActive(status && DebugInfoScreen.DebugMercyMechanicEnabled);

    public void UpdateCreditLabel() => TopBar.UpdateCreditLabel();

    public void UpdateCreditLabel(long addedValue) => TopBar.UpdateCreditLabel(addedValue);

    public void XpUpdated() => TopBar.UpdateXp();

    public override void OnSuspend()
    {
        base.OnSuspend();
        TopBar.OnSuspend();
    }

    public override void OnResume()
    {
        base.OnResume();
        TopBar.OnResume();
        // The profile and the shop may have changed while another screen was in front, so the
        // offer is worked out anew.
        UpdateAdsRemovalButton();
    }

    public override void OnAndroidBackPressed() => BlackjackApplication.Instance.OnAndroidQuit();

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        // Set before the subscriptions, because UpdateAdsRemovalButton reads the profile as soon
        // as an ad has been shown.
        profile = Intent.Profile;
        table = Intent.Table;
        Ads.InterstitialShown += UpdateAdsRemovalButton;
        DisableAllButtons();
        TopBar.Initialize(profile, Navigation, Intent.DailyChallengeManager, Intent.QuestManager, Intent.HapticFeedbackManager);
        TopBar.LobbyButtonClicked += OnClickLobby;
        TopBar.SettingsButtonClicked += OnClickSettings;
        TopBar.DailyChallengeButtonClicked += OnClickDailyChallenge;
        TopBar.AdsRemovalButtonClicked += OnClickAdsRemoval;
        profile.LevelUp += OnLevelUp;
        Storage.NewDay += UpdateDailyChallengeButton;
        ListenToQuests();
        DisableAutoDeal();
        // Sets only the shades and the command bar. SwitchToBetMode would move the camera as well.
        ShowMode(MainScreenMode.Bet);
    }

    protected override void OnDestroyed()
    {
        // Without an intent nothing was subscribed, and Ads and Quests, which read it, would fail.
        if (Intent == null!) return;
        // The ads, the profile, the storage event and the quests come from outside this screen and
        // would go on calling it after its end. The top bar is built together with the screen, so
        // its events are left alone.
        Ads.InterstitialShown -= UpdateAdsRemovalButton;
        profile.LevelUp -= OnLevelUp;
        Storage.NewDay -= UpdateDailyChallengeButton;
        LeaveQuests();
    }

    protected override void OnUpdate() => TopBar.SetDeckDebugActive(DebugInfoScreen.DebugDeckEnabled);

    void ShowMode(MainScreenMode next)
    {
        // Kept for UpdateBetButtons, which shows ChipStack only in Game mode.
        mode = next;
        BetShade.Active = next == MainScreenMode.Bet;
        ActionShade.Active = next == MainScreenMode.Game;
        if (next == MainScreenMode.Bet) CommandBarMover.OnTransitionToBetMode();
        else CommandBarMover.OnTransitionToGameMode();
    }

    /// <summary>
    /// The insurance hint sits on InsureNo alone, so a hint for InsureYes shows nothing.
    /// </summary>
    HintEffect? HintEffectOn(MainScreenButton button) => button switch
    {
        MainScreenButton.Hit => HitHintEffect,
        MainScreenButton.Stand => StandHintEffect,
        MainScreenButton.Split => SplitHintEffect,
        MainScreenButton.Double => DoubleHintEffect,
        MainScreenButton.InsureNo => InsuranceHintEffect,
        _ => null,
    };

    void ShowWinnings(SceneObject group, long winnings)
    {
        // Both winning banners get the amount, so it does not matter here which one is about to
        // show.
        foreach (var label in WinningsLabels) label.Text = TextExtensions.GetDelimiterFormattedNumber(winnings);
        ShowResult(group);
    }

    void ShowResult(SceneObject group)
    {
        group.Get<Announcement>()!.Show(ResultTime);
        FakeWaitForUiAnimation();
    }

    /// <summary>Two results may follow so closely that the first one's end hides both.</summary>
    async void FakeWaitForUiAnimation()
    {
        await Game.Clock.Delay(ResultTime);
        if (!this.Exists()) return;
        // Listeners run before the groups are hidden. Each result has its own timer: two results
        // 0.5 seconds apart raise this at 2 and at 2.5 seconds, so a listener must bear being
        // called twice.
        ShowHandResultAnimationPlayed?.Invoke();
        foreach (var result in new[] { BlackjackGroup, LostGroup, PushGroup, WonGroup, BustedGroup, InsuranceLostGroup }) result.Active = false;
    }

    void OnLevelUp(int level) => TopBar.UpdateQuestButtons();
}

using System.Globalization;
using Engine;
using KestRune;
using KestRune.LiveOps;
using KestRune.UI;

namespace Blackjack;

/// <summary>
/// The strip above the table: balance, level and the ways to everything else. It decides nothing itself: each button is an event
/// for the screen that owns the bar.
/// </summary>
public sealed class UITopBar : Component
{
    PlayerProfile profile = null!;
    DailyChallengeManager dailyChallenges = null!;
    QuestManager quests = null!;
    HapticFeedbackManager haptics = null!;
    AdsRemovalButton adsRemoval = null!;
    KestruneValueLabel creditsValue = null!;
    UIExperienceBar experienceBar = null!;
    long currentCoinsVisibleBalance;

    public event Action? SettingsButtonClicked;

    public event Action? LobbyButtonClicked;

    public event Action? DailyChallengeButtonClicked;

    public event Action? QuestsButtonClicked;

    public event Action? DeckDebugButtonClicked;

    /// <summary>The player wants what the button without ads offers.</summary>
    public event Action<ShopItem?>? AdsRemovalButtonClicked
    {
        add => adsRemoval.OnClick += value;
        remove => adsRemoval.OnClick -= value;
    }

    public event Action<bool>? XpFillAnimationProgressing
    {
        add => experienceBar.XpFillAnimationProgressing += value;
        remove => experienceBar.XpFillAnimationProgressing -= value;
    }

    /// <summary>For screens that pay out while they cover the table.</summary>
    public TopBarBalance TopBarBalance { get; set; } = null!;

    public void Initialize(PlayerProfile profile, DailyChallengeManager dailyChallenges, QuestManager quests, HapticFeedbackManager haptics)
    {
        this.profile = profile;
        this.quests = quests;
        this.dailyChallenges = dailyChallenges;
        this.haptics = haptics;
        experienceBar = Object.GetBelow<UIExperienceBar>()[0];
        experienceBar.Initialize(profile);
        TopBarBalance = Object.GetBelow<TopBarBalance>()[0];
        adsRemoval = Object.GetBelow<AdsRemovalButton>()[0];
        UpdateAdsRemovalButton(isEnabled: false, item: null);
        SetMercyDebugActive(false);
        SetDeckDebugActive(false);

        creditsValue = Object.GetBelow<KestruneValueLabel>()[0];
        creditsValue.SetValue(profile.Credit, animate: false);
        UpdateCreditLabel();
        InitializeQuestElements();
        ListenToTaps();
    }

    public void UpdateQuestButtons()
    {
        // The locked button stays until its unlocking has been shown.
        var unlocked = quests.Unlocked && !quests.ShouldShowUnlockAnimation;
        Show("Quests", quests.Visible && unlocked);
        Show("LockedQuests", quests.Visible && !unlocked);
    }

    public void UpdateQuestButtonsAfterLevelUp()
    {
        haptics.Trigger("quests_unlocked_in_level_up");
        UpdateQuestButtons();
    }

    /// <summary>Counts to what the player has.</summary>
    public void UpdateCreditLabel() => CountTo(profile.Credit);

    /// <summary>Counts on as chips arrive or leave before the player's eyes; the purse itself changed long before.</summary>
    public void UpdateCreditLabel(long addedCount) => CountTo(currentCoinsVisibleBalance + addedCount);

    public void UpdateXp() => experienceBar.UpdateExperienceValue(UpdateQuestButtonsAfterLevelUp);

    public void UpdateDailyChallengeButton() => Show("DailyChallenge", dailyChallenges.DcButtonOnGameScreenEnabled);

    public void UpdateAdsRemovalButton(bool isEnabled, ShopItem? item) => adsRemoval.Setup(isEnabled, item);

    public void AdsRemovalPurchaseSuccessful() => adsRemoval.PurchaseSuccessful();

    public void AdsRemovalPurchaseFailed() => adsRemoval.PurchaseFailed();

    public void SetLobbyButtonActive(bool active) => Show("Lobby", active && LobbyButtonClicked != null);

    public void SetMercyDebugActive(bool active) => Show("MercyLight", active);

    public void SetDeckDebugActive(bool active) => Show("DeckDebug", active && DeckDebugButtonClicked != null);

    /// <summary>Another screen covers the bar.</summary>
    public void OnSuspend() => Show("QuestTooltip", false);

    public void OnResume() => Show("QuestTooltip", true);

    /// <summary>By now the owner listens. A button that leads nowhere is not drawn.</summary>
    protected override void OnStart() => Show("Settings", SettingsButtonClicked != null);

    void InitializeQuestElements()
    {
        var level = string.Format(CultureInfo.InvariantCulture, Game.Translations.Get("Text/Quests_UnlockAtLevelMask"), quests.UnlockLevel);
        Object.GetBelow<GameScreenButtonTooltip>()[0].Initialize(level);
        UpdateQuestButtons();
    }

    void ListenToTaps()
    {
        OnTap("Settings", () => SettingsButtonClicked?.Invoke());
        OnTap("Lobby", () => LobbyButtonClicked?.Invoke());
        OnTap("DailyChallenge", () => DailyChallengeButtonClicked?.Invoke());
        OnTap("Quests", () => QuestsButtonClicked?.Invoke());
        OnTap("DeckDebug", () => DeckDebugButtonClicked?.Invoke());
        OnTap("AddCoins", OnClickAddCoins);
    }

    void OnClickAddCoins()
    {
        BlackjackApplication.Instance.OpenShop(outOfChips: false);
        SDK.Analytics.LogEvent("AddCoinsRequest");
    }

    void CountTo(long balance)
    {
        currentCoinsVisibleBalance = balance;
        creditsValue.SetValue(balance, animate: true);
    }

    void OnTap(string control, Action action)
    {
        if (Object.Find(control)?.Get<Button>() is { } button) button.Clicked += action;
    }

    void Show(string control, bool shown)
    {
        if (Object.Find(control) is { } found) found.Active = shown;
    }
}

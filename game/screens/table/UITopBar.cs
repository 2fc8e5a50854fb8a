using Engine;
using KestRune;
using KestRune.LiveOps;
using KestRune.UI;

namespace Blackjack;

/// <summary>
/// The strip above the table: balance, level and the ways to everything else. It decides nothing itself: each button is an event
/// for the screen that owns the bar.
/// </summary>
public sealed partial class UITopBar : Component
{
    PlayerProfile profile = null!;
    DailyChallengeManager dailyChallenges = null!;
    QuestManager quests = null!;
    HapticFeedbackManager haptics = null!;
    long currentCoinsVisibleBalance;

    public event Action? SettingsButtonClicked;

    public event Action? LobbyButtonClicked;

    public event Action? DailyChallengeButtonClicked;

    public event Action? QuestsButtonClicked;

    /// <summary>The player has pressed the button that buys ad removal.</summary>
    public event Action<ShopItem?>? AdsRemovalButtonClicked
    {
        add => AdsRemovalButton.OnClick += value;
        remove => AdsRemovalButton.OnClick -= value;
    }

    public event Action<bool>? XpFillAnimationProgressing
    {
        add => ExperienceBar.XpFillAnimationProgressing += value;
        remove => ExperienceBar.XpFillAnimationProgressing -= value;
    }

    /// <summary>Where the developers' screens open.</summary>
    INavigation Navigation { get; set; } = null!;

    string UnlockMessage => new Term("Text/Quests_UnlockAtLevelMask").With(quests.UnlockLevel);

    public void Initialize(
        PlayerProfile profile, INavigation navigation, DailyChallengeManager dailyChallenges, QuestManager quests, HapticFeedbackManager haptics)
    {
        this.profile = profile;
        this.dailyChallenges = dailyChallenges;
        Navigation = navigation;
        ExperienceBar.Initialize(profile);
        UpdateAdsRemovalButton(isEnabled: false, item: null);
        SetMercyDebugActive(false);
        SetDeckDebugActive(false);
        CreditsValue.SetValue(profile.Credit, animate: false);
        UpdateCreditLabel();
        InitializeQuestElements(quests, haptics);
    }

    public void InitializeQuestElements(QuestManager quests, HapticFeedbackManager haptics)
    {
        this.quests = quests;
        this.haptics = haptics;
        QuestTooltip.Initialize(haptics);
        QuestButtonTooltip.Initialize(UnlockMessage);
        Game.Translations.Changed += OnLanguageChanged;

        // A new bar plays no animation for earlier levels, so without this the lock would come back until the next level.
        quests.MarkUnlockAnimationAsShown();
        UpdateQuestButtons();
    }

    /// <summary>The locked button stays until its unlocking has been shown.</summary>
    public void UpdateQuestButtons() =>
        UpdateQuestButtons(quests.Visible, quests.Unlocked && !quests.ShouldShowUnlockAnimation, quests.HasNotification);

    public void UpdateQuestButtons(bool visible, bool unlocked, bool hasNotification)
    {
        QuestNotificationDot.Active = hasNotification;
        QuestsButton.Active = visible && unlocked;
        LockedQuestsButton.Active = visible && !unlocked;
    }

    public void UpdateQuestButtonsAfterLevelUp()
    {
        haptics.Trigger("quests_unlocked_in_level_up");
        UpdateQuestButtons();
    }

    public void PlayCompleteQuestAnimation(Quest quest)
    {
        // Who has started over plays on with quests that are locked again.
        if (quests.Unlocked) QuestTooltip.ShowQuestComplete(quest);
    }

    /// <summary>Draws the bar at a place of its own among the screens; without one, with the screen that owns it.</summary>
    public void LiftTo(int? order)
    {
        var canvas = Get<Canvas>()!;
        (canvas.OverridesOrder, canvas.Order) = (order != null, order ?? 0);
    }

    /// <summary>Counts the label to the player's credit.</summary>
    public void UpdateCreditLabel() => CountTo(profile.Credit);

    /// <summary>Counts the label on as chips are seen to arrive or leave. The credit itself changed long before.</summary>
    public void UpdateCreditLabel(long addedCount) => CountTo(currentCoinsVisibleBalance + addedCount);

    public void UpdateXp() => ExperienceBar.UpdateExperienceValue(UpdateQuestButtonsAfterLevelUp);

    public void UpdateDailyChallengeButton() =>
        DailyChallengeButton.Init(dailyChallenges.DcButtonOnGameScreenEnabled, dailyChallenges.DcButtonTagOnGameScreenEnabled);

    public void UpdateAdsRemovalButton(bool isEnabled, ShopItem? item) => AdsRemovalButton.Setup(isEnabled, item);

    public void AdsRemovalPurchaseSuccessful() => AdsRemovalButton.PurchaseSuccessful();

    public void AdsRemovalPurchaseFailed() => AdsRemovalButton.PurchaseFailed();

    public void DisableShopButton() => ShopButton.Interactable = false;

    public void EnableShopButton() => ShopButton.Interactable = true;

    public void SetLobbyButtonActive(bool active) => LobbyButtonGroup.Active = active;

    public void SetMercyDebugActive(bool active) => MercyDebugGroup.Active = active;

    public void SetDeckDebugActive(bool active) => DeckDebugButton.Active = active;

    /// <summary>Another screen covers the bar.</summary>
    public void OnSuspend() => QuestTooltip.Object.Active = false;

    public void OnResume() => QuestTooltip.Object.Active = true;

    public void OnClickSettings() => SettingsButtonClicked?.Invoke();

    public void OnClickLobby() => LobbyButtonClicked?.Invoke();

    public void OnClickDailyChallenge() => DailyChallengeButtonClicked?.Invoke();

    public void OnClickQuests() => QuestsButtonClicked?.Invoke();

    public void OnClickDeckDebug()
    {
        if (DebugInfoScreen.OverrideDebugDeckModifierScreen) Navigation.Push<DebugDeckStatesScreen>();
        else Navigation.Push<DebugDeckScreen>();
    }

    public void OnClickAddCoins()
    {
        BlackjackApplication.Instance.OpenShop(outOfChips: false);
        SDK.Analytics.LogEvent("AddCoinsRequest");
    }

    protected override void OnDestroyed() => Game.Translations.Changed -= OnLanguageChanged;

    void OnLanguageChanged() => QuestButtonTooltip.SetMessage(UnlockMessage);

    void CountTo(long balance)
    {
        currentCoinsVisibleBalance = balance;
        CreditsValue.SetValue(balance, animate: true);
    }
}

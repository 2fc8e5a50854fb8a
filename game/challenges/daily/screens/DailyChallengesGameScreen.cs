/*
 * Shows the question, the result banners and the top bar around the challenge table. Steps from
 * the table's queue call in, as DailyChallengeEndedAction does with ShowRoundResult, while an
 * answer goes out through OnClickSubmitAnswer to the table. Handlers on the notebook's views are
 * removed when the screen closes, those on the quest manager and the profile only when it is
 * destroyed. While Table.WinIsToBeShown is set, new chips and finished quests are held back, or
 * they would reveal the win.
 */
using Engine;
using KestRune.UI;

namespace Blackjack.DailyChallenges;

/// <summary>
/// The display around the table of the daily challenge: the question, its answers and the results. What leads away from a running
/// challenge is in DailyChallengesGameScreen.Ways.cs.
/// </summary>
public sealed partial class DailyChallengesGameScreen : UIScreen<DailyChallengeGameScreenIntent>
{
    static readonly TimeSpan ResultTime = TimeSpan.FromSeconds(2);

    /// <summary>The banner has been seen long enough; it goes right after this call.</summary>
    public event Action? ShowRoundResultAnimationPlayed;

    public required UITopBar TopBar { get; init; }

    /// <summary>
    /// Needs an entry for each button given to SetButtonActive, because the indexer throws on a
    /// missing key.
    /// </summary>
    public required Dictionary<MainScreenButton, SceneObject> Buttons { get; init; }

    public required SceneObject InstructionsGroup { get; init; }

    public required SceneObject WinGroup { get; init; }

    public required SceneObject WinAllChallengesGroup { get; init; }

    public required SceneObject LostGroup { get; init; }

    /// <summary>The table is showing something.</summary>
    public bool LockUI { get; set; }

    DailyChallengeTableController Table => Intent.Table;

    DailyChallengeNotebook Notebook => Table.Notebook;

    public void SetButtonActive(MainScreenButton button, bool active) => Buttons[button].Active = active;

    public void DisableAllButtons()
    {
        foreach (var button in Buttons.Values) button.Active = false;
    }

    public void ShowInstructions() => InstructionsGroup.Active = true;

    /// <summary>
    /// A loss is checked first, so playerWon false with lastRound true still shows LostGroup. Only
    /// for a win does lastRound choose between the banner of the whole challenge and that of one
    /// round. The caller gets control back at the delay, while the banner is still up.
    /// </summary>
    public async void ShowRoundResult(bool playerWon, bool lastRound)
    {
        (!playerWon ? LostGroup : lastRound ? WinAllChallengesGroup : WinGroup).Get<Announcement>()!.Show(ResultTime);
        await Game.Clock.Delay(ResultTime);
        // The screen may have been destroyed during the delay, and its banners with it.
        if (!this.Exists()) return;
        ShowRoundResultAnimationPlayed?.Invoke();
        WinGroup.Active = WinAllChallengesGroup.Active = LostGroup.Active = false;
    }

    public void UpdateCreditLabel() => TopBar.UpdateCreditLabel();

    public void OnClickSubmitAnswer(Answer answer)
    {
        // The buttons go before the answer is passed on, because the rules decide within
        // SubmitAnswer and must not get a second answer to the same question.
        HideQuestion();
        Table.SubmitAnswer(answer);
    }

    public override void OnSuspend()
    {
        base.OnSuspend();
        TopBar.OnSuspend();
    }

    public override void OnResume()
    {
        base.OnResume();
        TopBar.OnResume();
    }

    public override void OnClose()
    {
        base.OnClose();
        // The notebook belongs to the table, not to this screen. Without these lines its views
        // would go on calling a screen that is closed.
        Notebook.ReplayView.ReplayButtonClicked -= ReplayViewOnReplayButtonClicked;
        Notebook.ReplayView.BackToCalendarButtonClicked -= ReplayViewOnBackToCalendarButtonClicked;
        Notebook.OnBoardingView.Closed -= OnBoardingViewClosed;
    }

    protected override void OnScreenLoading()
    {
        TopBar.Initialize(Intent.Profile, Navigation, Intent.DailyChallengeManager, Intent.QuestManager, Intent.HapticFeedbackManager);
        TopBar.LobbyButtonClicked += OnLobbyButtonClicked;
        TopBar.SettingsButtonClicked += OnSettingsButtonClicked;
        TopBar.QuestsButtonClicked += OnQuestsButtonClicked;
        HideQuestion();

        Notebook.ReplayView.Initialize(Table);
        Notebook.ReplayView.ReplayButtonClicked += ReplayViewOnReplayButtonClicked;
        Notebook.ReplayView.BackToCalendarButtonClicked += ReplayViewOnBackToCalendarButtonClicked;
        Notebook.OnBoardingView.Closed += OnBoardingViewClosed;
        // These four last until OnDestroyed, not OnClose, so a handler added here needs its
        // counterpart there.
        Intent.QuestManager.QuestsUpdated += TopBar.UpdateQuestButtons;
        Intent.QuestManager.QuestsEnded += TopBar.UpdateQuestButtons;
        Intent.QuestManager.QuestComplete += OnQuestComplete;
        Intent.Profile.CreditUpdated += OnCreditUpdated;
    }

    protected override void OnDestroyed()
    {
        // Without an intent there is no quest manager or profile to unsubscribe from.
        if (Intent == null!) return;
        Intent.QuestManager.QuestsUpdated -= TopBar.UpdateQuestButtons;
        Intent.QuestManager.QuestsEnded -= TopBar.UpdateQuestButtons;
        Intent.QuestManager.QuestComplete -= OnQuestComplete;
        Intent.Profile.CreditUpdated -= OnCreditUpdated;
    }

    void HideQuestion()
    {
        DisableAllButtons();
        InstructionsGroup.Active = false;
    }

    /// <summary>
    /// Updates the balance for chips from the shop, a gift or an expiry. The challenge and the list of quests do so after their animations.
    /// </summary>
    void OnCreditUpdated()
    {
        // The pattern looks only at the last screen of the stack, the one on top. After a win held
        // back here, DailyChallengeEndedAction calls UpdateCreditLabel itself.
        if (!Table.WinIsToBeShown && Navigation.Stack is not [.., QuestsScreen { IsPaying: true }]) UpdateCreditLabel();
    }

    void OnSettingsButtonClicked() => Navigation.Push<SettingsScreen, SettingsScreenIntent>(new(OpenedInDailyChallenge: true));

    async void OnQuestsButtonClicked()
    {
        // The table sets LockUI while one of its steps is running.
        if (LockUI) return;
        UpdateCreditLabel();
        // The quest screen gets UpdateCreditLabel to call for itself, because OnCreditUpdated
        // leaves the label alone while that screen is paying.
        await Navigation.Push<QuestsScreen, QuestsScreenIntent>(new(Intent.QuestManager, TopBar, UpdateCreditLabel, Intent.HapticFeedbackManager))
            .CloseTask;
        Intent.QuestManager.MarkNotificationAsSeen();
        if (this.Exists()) TopBar.UpdateQuestButtons();
    }

    /// <summary>The rules are ahead of the pencil, and the news of a quest would give the last answer away.</summary>
    async void OnQuestComplete(Quest quest)
    {
        while (this.Exists() && Table.WinIsToBeShown) await Game.Clock.NextFrame();
        // The loop checks once a frame and also ends when the screen is gone; then there is no top
        // bar left to animate.
        if (!this.Exists()) return;
        TopBar.PlayCompleteQuestAnimation(quest);
        TopBar.UpdateQuestButtons();
    }
}

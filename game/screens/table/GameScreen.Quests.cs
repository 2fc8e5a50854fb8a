using Engine;

namespace Blackjack;

/// <content>The way to the quests, and the news from them.</content>
public sealed partial class GameScreen
{
    QuestManager Quests => Intent.QuestManager;

    void ListenToQuests()
    {
        TopBar.QuestsButtonClicked += OnQuestsButtonClicked;
        Quests.QuestComplete += OnQuestComplete;
        Quests.QuestsUpdated += TopBar.UpdateQuestButtons;
    }

    void LeaveQuests()
    {
        Quests.QuestComplete -= OnQuestComplete;
        Quests.QuestsUpdated -= TopBar.UpdateQuestButtons;
    }

    async void OnQuestsButtonClicked()
    {
        if (LockUI) return;
        Quests.UpdateActiveAllocation();
        ShowTrueBalance();
        var screen = Navigation.Push<QuestsScreen, QuestsScreenIntent>(new(Quests, TopBar, ShowTrueBalance, Intent.HapticFeedbackManager));
        Quests.MarkNotificationAsSeen();
        await screen.CloseTask;
        if (this.Exists()) TopBar.UpdateQuestButtons();
    }

    /// <summary>The table plays on below the quests, and what it has yet to show would be counted a second time.</summary>
    async void ShowTrueBalance()
    {
        UpdateCreditLabel();
        while (this.Exists() && !table.HasShownAll) await Game.Clock.NextFrame();
        if (this.Exists()) UpdateCreditLabel();
    }

    void OnQuestComplete(Quest quest)
    {
        TopBar.PlayCompleteQuestAnimation(quest);
        TopBar.UpdateQuestButtons();
    }
}

using Engine;

namespace Blackjack;

/// <content>The button for the quests, and the toasts about them.</content>
public sealed partial class GameScreen
{
    QuestManager Quests => Intent.QuestManager;

    void ListenToQuests()
    {
        TopBar.QuestsButtonClicked += OnQuestsButtonClicked;
        Quests.QuestComplete += OnQuestComplete;
        Quests.QuestsUpdated += TopBar.UpdateQuestButtons;
        Quests.QuestsEnded += TopBar.UpdateQuestButtons;
    }

    void LeaveQuests()
    {
        Quests.QuestComplete -= OnQuestComplete;
        Quests.QuestsUpdated -= TopBar.UpdateQuestButtons;
        Quests.QuestsEnded -= TopBar.UpdateQuestButtons;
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

    /// <summary>
    /// Shows the real balance. The table plays on behind the quests, and chips that it has yet to show would otherwise count twice.
    /// </summary>
    async void ShowTrueBalance()
    {
        UpdateCreditLabel();
        if (await TableHasCaughtUp()) UpdateCreditLabel();
    }

    /// <summary>The rules are ahead of the cards, and the news of a quest would give the result away.</summary>
    async void OnQuestComplete(Quest quest)
    {
        if (!await TableHasCaughtUp()) return;
        TopBar.PlayCompleteQuestAnimation(quest);
        TopBar.UpdateQuestButtons();
    }

    /// <summary>False when this screen has gone before that.</summary>
    async Task<bool> TableHasCaughtUp()
    {
        while (this.Exists() && !table.HasShownAll) await Game.Clock.NextFrame();
        return this.Exists();
    }
}

/*
 * Shows the quests one at a time and lets a tester change the chosen one. The base screen's
 * Refresh asks GetDebugListModel for new rows after each action, and also when the init call
 * completes or the quests are updated, because new quests arrive later than the request for them.
 * Both events are subscribed while loading and released in OnClose.
 */
using System.Globalization;
using KestRune;
using KestRune.GameServer;
using KestRune.UI.DebugElements;

namespace Blackjack;

/// <summary>Lets a tester start the quests anew, and move, complete or reset one of them.</summary>
public sealed class QuestsEditorScreen : DebugBaseScreen
{
    /// <summary>
    /// Outlives a refresh, so the same place in the list stays chosen when the rows are rebuilt.
    /// </summary>
    int activeQuestIndex;

    protected override string Title => "Quests Editor";

    static QuestManager QuestManager => BlackjackApplication.Instance.QuestManager;

    static IReadOnlyList<Quest> Quests => QuestManager.Quests;

    public override void OnClose()
    {
        base.OnClose();
        // Both sources live on after the screen, and would go on refreshing a closed one.
        SDK.GameServer.InitCallCompleted -= HandleInitCall;
        QuestManager.QuestsUpdated -= Refresh;
    }

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        SDK.GameServer.InitCallCompleted += HandleInitCall;

        // The init call only names the allocation; its quests are there when it has been downloaded.
        QuestManager.QuestsUpdated += Refresh;
    }

    protected override List<IElementModel> GetDebugListModel()
    {
        List<IElementModel> resets =
        [
            RefreshingButton("Reset All Quests progress\nSaves current allocation!!!", QuestManager.ResetAllProgress),
            RefreshingButton("Reset All Quests progress\nDeletes allocation!!!", FetchNewAllocation),
        ];
        // There is nothing to choose or edit without quests, so only the resets and a waiting
        // message are shown.
        if (Quests.Count == 0) return [.. resets, DebugRow.Text("Fetching new Allocation from GS...")];

        // A new allocation can be shorter: with index 4 and 3 quests left, the last one, 2, is
        // chosen.
        activeQuestIndex = Math.Min(activeQuestIndex, Quests.Count - 1);
        var choice = DebugRow.Dropdown("Quests:", Quests.Select(static quest => quest.TitleText), activeQuestIndex, (index, _) =>
        {
            activeQuestIndex = index;
            Refresh();
        });
        return [.. resets, choice, .. CreateQuestsEditor(Quests[activeQuestIndex])];
    }

    /// <summary>
    /// Ends the running quests before asking the server again. The new ones come later, through the
    /// events that refresh the rows.
    /// </summary>
    static void FetchNewAllocation()
    {
        QuestManager.EndQuests();
        SDK.GameServer.ForceReinit();
    }

    List<IElementModel> CreateQuestsEditor(Quest quest) =>
    [
        DebugRow.Text($"{quest.TitleText}.\n{quest.State.CurrentValue}/{quest.Config.TargetValue}"),
        DebugRow.Number("Change Current Value", quest.State.CurrentValue.ToString(CultureInfo.InvariantCulture), text =>
        {
            // The quest takes a step and not a total, so with 7 reached, entering 10 passes 3 and
            // entering 4 passes -3. The refresh also follows a refused entry, and puts the real
            // value back in the field.
            if (DebugInput.Count(text) is { } value) quest.IncrementQuestProgress(value - quest.State.CurrentValue);
            Refresh();
        }),
        RefreshingButton("Complete Quest!", quest.CompleteQuest),
        RefreshingButton("Reset Quest!", quest.ResetQuest),
    ];

    void HandleInitCall(InitCallResponse response) => Refresh();
}

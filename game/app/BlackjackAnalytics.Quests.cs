/*
 * Reports a quest's start, progress and completion with its Uuid as the event's argument; start
 * and completion share one payload, so they differ only in the event's name.
 */
namespace Blackjack;

/// <content>The events of quests.</content>
public sealed partial class BlackjackAnalytics
{
    public void LogNewQuest(QuestConfig config) => LogQuest("Quest_New", config);

    public void LogProgressQuest(QuestConfig config, int progress) =>
        Analytics.LogEvent("Objective_Progress", "quest_id", config.Uuid, new() { ["objective"] = config.TargetValue, ["progress"] = progress });

    public void LogCompleteQuest(QuestConfig config) => LogQuest("Quest_Complete", config);

    /// <summary>
    /// The reward type is fixed, so quests paying anything but coins need a change here.
    /// </summary>
    static void LogQuest(string eventName, QuestConfig config) => Analytics.LogEvent(eventName, "quest_id", config.Uuid, new()
    {
        ["quest_name"] = config.QuestType,
        ["reward_type"] = "coins",
        ["reward_amount"] = config.CoinsReward,
        ["objective"] = config.TargetValue,
    });
}

using Newtonsoft.Json;

namespace Blackjack;

/// <summary>What is stored of the quests as a whole.</summary>
public sealed class QuestManagerState
{
    [JsonProperty("active_quest_allocation")]
    public QuestAllocation? ActiveQuestAllocation { get; set; }

    /// <summary>Downloaded, and waiting for its turn.</summary>
    [JsonProperty("new_quest_allocation")]
    public QuestAllocation? NewQuestAllocation { get; set; }

    /// <summary>The latest quests that were complete when their allocation ended, the oldest first.</summary>
    [JsonProperty("paid_quests", NullValueHandling = NullValueHandling.Ignore)]
    public List<string> PaidQuests { get; set; } = [];

    /// <summary>The progress of the latest quests that were not complete when their allocation ended, the oldest first.</summary>
    [JsonProperty("unfinished_quests", NullValueHandling = NullValueHandling.Ignore)]
    public OrderedDictionary<string, int> UnfinishedQuests { get; set; } = [];

    /// <summary>A level-up has told the player that there are quests now.</summary>
    [JsonProperty("unlock_animation_shown")]
    public bool UnlockAnimationShown { get; set; }

    /// <summary>The player has looked at the active quests.</summary>
    [JsonProperty("unlock_notification_shown")]
    public bool UnlockNotificationShown { get; set; }
}

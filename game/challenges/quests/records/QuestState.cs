using Newtonsoft.Json;

namespace Blackjack;

/// <summary>What is stored of the progress of one quest.</summary>
public sealed class QuestState
{
    /// <summary>The reward has been paid.</summary>
    [JsonProperty("collected")]
    public bool Collected { get; set; }

    [JsonProperty("current_value")]
    public int CurrentValue { get; set; }

    /// <summary>What the list of quests showed last; its bar fills from there.</summary>
    [JsonProperty("seen_value")]
    public int SeenValue { get; set; }

    [JsonProperty("reported_completeness")]
    public bool ReportedAsComplete { get; set; }
}

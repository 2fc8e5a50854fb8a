using Newtonsoft.Json;

namespace Blackjack;

/// <summary>What a quest remembers of the last rounds, the oldest first.</summary>
public sealed class HistoryQuestState<T>
{
    [JsonProperty("history", NullValueHandling = NullValueHandling.Ignore)]
    public Queue<T> History { get; set; } = new();
}

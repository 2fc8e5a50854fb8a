using Newtonsoft.Json;

namespace Blackjack;

/// <summary>Whether there are quests, and for whom.</summary>
public sealed record QuestManagerConfig
{
    [JsonProperty("enabled")]
    public bool Enabled { get; init; }

    /// <summary>From this level on their button is shown, at first with a lock.</summary>
    [JsonProperty("displaying_level")]
    public int DisplayingLevel { get; init; }

    [JsonProperty("unlocking_level")]
    public int UnlockingLevel { get; init; }
}

using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One thing to do in an event. Its type says which of the four records it has.</summary>
public sealed class ActivityModel
{
    [JsonProperty("start_at")]
    public long StartAt { get; set; }

    [JsonProperty("end_at")]
    public long? EndAt { get; set; }

    [JsonProperty("type")]
    public ActivityType Type { get; set; }

    [JsonProperty("config_ref")]
    public string? ConfigRef { get; set; }

    [JsonProperty("objective")]
    public ObjectiveModel? Objective { get; set; }

    [JsonProperty("collection")]
    public CollectionModel? Collection { get; set; }

    [JsonProperty("race")]
    public RaceModel? Race { get; set; }

    [JsonProperty("client_leaderboard")]
    public LeaderboardModel? Leaderboard { get; set; }
}

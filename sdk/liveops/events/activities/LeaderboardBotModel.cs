using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A group of rivals in a ranking, and how well they may do.</summary>
public sealed class LeaderboardBotModel
{
    [JsonProperty("set_number")]
    public int SetNumber { get; set; }

    [JsonProperty("bots_number")]
    public int BotsNumber { get; set; }

    [JsonProperty("minimum_range")]
    public int MinimumRange { get; set; }

    [JsonProperty("maximum_range")]
    public int MaximumRange { get; set; }
}

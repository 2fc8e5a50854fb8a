using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One rival in a race, and how well it may do.</summary>
public sealed class RaceBotModel
{
    [JsonProperty("bot_number")]
    public int BotNumber { get; set; }

    [JsonProperty("minimum_range")]
    public int MinimumRange { get; set; }

    [JsonProperty("maximum_range")]
    public int MaximumRange { get; set; }
}

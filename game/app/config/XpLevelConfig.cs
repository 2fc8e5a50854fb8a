using Newtonsoft.Json;

namespace Blackjack;

/// <summary>The levels of earlier versions, in which experience was counted from the first round on.</summary>
public sealed class XpLevelConfig
{
    [JsonProperty("levels")]
    public List<PlayerLevelData> Levels { get; set; } = [];
}

using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>How many offers of each sequence the player has bought, by the id of its creative.</summary>
public sealed class SequentialOffersCurrentPositionsData
{
    [JsonProperty("currentPositions", NullValueHandling = NullValueHandling.Ignore)]
    public Dictionary<int, uint> CurrentPositions { get; } = [];
}

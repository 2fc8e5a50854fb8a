using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>An ad unit, and how its slot treats it.</summary>
public sealed class AdUnitDataExtended
{
    [JsonProperty("adunit")]
    public AdUnitData? AdUnit { get; set; }

    /// <summary>Failed loads after which the unit is skipped; -1 for no limit.</summary>
    [JsonProperty("request_count_limit")]
    public int RequestLimitCount { get; set; } = -1;

    [JsonProperty("ranking_multiplier")]
    public float RankingMultiplier { get; set; } = 1;

    [JsonProperty("cpm_floor")]
    public CpmFloorSettings? CpmFloor { get; set; } = new();
}

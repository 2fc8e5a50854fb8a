/*
 * Pairs a rank with its rewards, for races and for leaderboards alike.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What one rank wins.</summary>
public sealed class RankedRewardsModel
{
    [JsonProperty("rank")]
    public int Rank { get; set; }

    [JsonProperty("rewards")]
    public CachedItemContent[]? Rewards { get; set; }
}

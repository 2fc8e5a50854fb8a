/*
 * Carries one ranking from the server's JSON: the rewards by rank and the sets of rivals.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A ranking among made-up rivals, which the game keeps itself.</summary>
[Documentation(DocumentationSection.EventsLeaderboard)]
public sealed class LeaderboardModel
{
    [JsonProperty("id")]
    public int Id { get; set; }

    [JsonProperty("win_flow_animation")]
    public bool WinFlowAnimation { get; set; }

    /// <summary>
    /// Stays null when the JSON leaves it out, as do the bot sets.
    /// </summary>
    [JsonProperty("ranked_rewards")]
    public RankedRewardsModel[]? RankedRewards { get; set; }

    [JsonProperty("bot_sets")]
    public LeaderboardBotModel[]? Bots { get; set; }
}

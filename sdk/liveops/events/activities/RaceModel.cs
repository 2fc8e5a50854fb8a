/*
 * Carries one race from the server's JSON, with its rivals and the rewards by rank.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A race to a target against made-up rivals.</summary>
[Documentation(DocumentationSection.EventsRace)]
public sealed class RaceModel
{
    [JsonProperty("id")]
    public uint Id { get; set; }

    [JsonProperty("target")]
    public int Target { get; set; }

    /// <summary>
    /// Null when the JSON leaves it out, which keeps absence apart from 0; a missing target simply
    /// reads as 0.
    /// </summary>
    [JsonProperty("player_speed_reference")]
    public int? PlayerSpeedReference { get; set; }

    [JsonProperty("ranked_rewards")]
    public RankedRewardsModel[]? RankedRewards { get; set; }

    [JsonProperty("bots")]
    public RaceBotModel[]? Bots { get; set; }

    [JsonProperty("activity_settings")]
    public ObjectiveSettingsModel? ActivitySettings { get; set; }
}

using Newtonsoft.Json;

namespace Blackjack.DailyChallenges;

/// <summary>One challenge: its rounds, in the order of play.</summary>
public sealed class DailyChallengeDayData
{
    [JsonProperty("id")]
    public int Id { get; set; }

    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public List<DailyChallengeRoundData> Rounds { get; set; } = [];

    /// <summary>The date for which it was last looked up.</summary>
    [JsonIgnore]
    public DateTime Day { get; set; }

    /// <summary>It has rounds, and each has its three cards. Anything less would leave the player at a table without a question.</summary>
    [JsonIgnore]
    public bool IsWhole =>
        Rounds.Count > 0 && Rounds.TrueForAll(static round => round is { DealerCardName: not null, PlayerCardsName: [not null, not null] });
}

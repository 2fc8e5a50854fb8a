using Newtonsoft.Json;

namespace Blackjack.DailyChallenges;

/// <summary>Which challenge of the bank belongs to a date.</summary>
public sealed class DailyChallengeMap
{
    [JsonProperty("id")]
    public int id;

    [JsonProperty("date")]
    public string? dateKey;
}

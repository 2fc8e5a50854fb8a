using Newtonsoft.Json;

namespace Backend;

/// <summary>A reward that belongs to a player. It is handed out until the game says that it has been consumed.</summary>
public sealed class GrantedReward
{
    [JsonProperty("user_reward_id")]
    public required long Id { get; init; }

    [JsonProperty("status")]
    public RewardStatus Status { get; set; }

    [JsonProperty("reward")]
    public required Reward Reward { get; init; }

    [JsonProperty("source")]
    public required string Source { get; init; }

    /// <summary>The purchase behind the reward, if any.</summary>
    [JsonProperty("transaction_id")]
    public string? TransactionId { get; init; }

    /// <summary>The terms of the sale in which it was bought, which the game applies to the quantity.</summary>
    [JsonProperty("metadata")]
    public Dictionary<string, object?>? Metadata { get; init; }
}

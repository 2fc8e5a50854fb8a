using Newtonsoft.Json;

namespace KestRune.Rewards;

/// <summary>A reward that the server has granted to this player, once.</summary>
[JsonObject(MemberSerialization.OptIn)]
[StandsForItself]
public sealed class UserReward
{
    [JsonProperty("user_reward_id", Required = Required.Always)]
    public long Id { get; set; }

    /// <summary>0 while the reward waits to be consumed.</summary>
    [JsonProperty("status")]
    public long Status { get; set; }

    [JsonProperty("reward")]
    public Reward? Reward { get; set; }

    [JsonProperty("product_id")]
    public int? ProductId { get; set; }

    [JsonProperty("source")]
    public string? Source { get; set; }

    /// <summary>The store's name for the purchase behind the reward, if there is one.</summary>
    [JsonProperty("transaction_id")]
    public string? TransactionId { get; set; }

    [JsonProperty("metadata")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public Dictionary<string, object?>? Metadata { get; set; }

    public T? GetFromMetadata<T>(string key) => JsonValues.Get<T>(Metadata, key);

    /// <summary>Raises the quantity by the sale that the metadata names, if any. Fractions are dropped, whatever rounding it asks for.</summary>
    public void ApplySale()
    {
        if (Reward == null || Metadata == null || !Metadata.ContainsKey("items_rounding_type")) return;

        // A percentage that cannot be read is no sale. The reader would take true for 1.
        if (Metadata.GetValueOrDefault("percents") is bool || GetFromMetadata<long>("percents") is not (> 0 and var percents)) return;
        Reward.Quantity = Reward.QuantityAt(percents);
    }
}

using Newtonsoft.Json;

namespace KestRune.Rewards;

/// <summary>What a reward consists of; the games decide what its kinds mean.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class Reward
{
    public const string TypeCoins = "coins";
    public const string TypeDisableAds = "remove_ads";
    public const string TypeBundle = "bundle";

    /// <summary>The id of this kind of reward, not of the grant.</summary>
    [JsonProperty("id")]
    public int Name { get; set; }

    [JsonProperty("reward_type")]
    public string? RewardType { get; set; }

    [JsonProperty("internal_id")]
    public string? InternalId { get; set; }

    [JsonProperty("quantity")]
    public long Quantity { get; set; }

    /// <summary>What a shop shows beside the price of a sale.</summary>
    [JsonProperty("pre_discount_amount")]
    public long PrediscountAmount { get; set; }

    /// <summary>The contents of a bundle.</summary>
    [JsonProperty("content")]
    public List<Reward>? Rewards { get; set; }

    [JsonProperty("attributes")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public Dictionary<string, object?>? Attributes { get; set; }

    [JsonProperty("operation")]
    public RewardOperation? Operation { get; set; }

    /// <summary>The quantity in a sale; 150 percent is half as much again.</summary>
    public long QuantityAt(long percents) => long.CreateSaturating((Int128)Quantity * percents / 100);

    public T? GetAttribute<T>(string key) => JsonValues.Get<T>(Attributes, key);
}

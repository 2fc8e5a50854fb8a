using System.Globalization;
using KestRune;
using KestRune.Rewards;
using Newtonsoft.Json;

namespace Blackjack;

/// <summary>One quest of an allocation: what is to be done, how often, and for what.</summary>
[JsonObject(MemberSerialization.OptIn, ItemNullValueHandling = NullValueHandling.Ignore)]
[StandsForItself]
public sealed class QuestConfig
{
    [JsonProperty("tier")]
    public int Tier { get; set; }

    /// <summary>Names the quest in its files and in analytics.</summary>
    [JsonProperty("uuid")]
    public string Uuid { get; set; } = "";

    [JsonProperty("target_value")]
    public int TargetValue { get; set; }

    /// <summary>One of the keys of <see cref="QuestFactory"/>.</summary>
    [JsonProperty("mission_type")]
    public string QuestType { get; set; } = "";

    [JsonProperty("rewards")]
    public List<Reward?> Rewards { get; set; } = [];

    /// <summary>What some types need to know beside the target.</summary>
    [JsonProperty("tier_parameters")]
    public Dictionary<string, string?> Payload { get; set; } = [];

    public long CoinsReward => CoinAmounts.Sum();

    internal IEnumerable<long> CoinAmounts => Rewards.Where(reward => reward?.RewardType == Reward.TypeCoins).Select(reward => reward!.Quantity);

    /// <summary>0 when it is missing, or no whole number.</summary>
    public int Parameter(string name) =>
        int.TryParse(Payload.GetValueOrDefault(name), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : 0;
}

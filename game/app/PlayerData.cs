using System.Runtime.Serialization;
using Blackjack;
using Newtonsoft.Json;

/// <summary>What is stored of a player. A new record is a new player's.</summary>
public sealed class PlayerData
{
    // Required, so that a file without it counts as damaged instead of being read as a new player's.
    [JsonProperty(Required = Required.Always)]
    public long Credit { get; set; } = BlackjackConfig.PlayerInitialBalance;

    /// <summary>Rewards granted and not yet moved into the credit.</summary>
    public long UnclaimedReward { get; set; }

    /// <summary>Each names a reward between its payment here and the moment when the payer has saved that it was paid.</summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public HashSet<string> RewardReceipts { get; set; } = [];

    /// <summary>Experience within the current level.</summary>
    public long XP { get; set; }

    public int Level { get; set; } = 1;

    public bool AdsDisabled { get; set; }

    public int TotalGameCount { get; set; }

    public string? LastPlayedTableId { get; set; }

    public int NumberOfResets { get; set; }

    /// <summary>In UTC; earlier versions stored the player's local time.</summary>
    public DateTime LastResetTime { get; set; }

    /// <summary>The latest rewards from the server that were paid.</summary>
    public List<long> ReceivedRewardIds { get; set; } = [];

    /// <summary>For testers: the stake that every round counts as for experience, when above 0.</summary>
    public long OverrideXpReward { get; set; }

    // Earlier versions kept a single receipt.
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    string RewardReceipt
    {
        set => RewardReceipts.Add(value);
    }

    // Play cannot lead to such values, so the file is damaged and its backup is read instead.
    [OnDeserialized]
    void Check(StreamingContext _)
    {
        if (Credit < 0 || UnclaimedReward < 0 || Level < 1) throw new JsonSerializationException("Chips or level are below their least.");
    }
}

using System.Runtime.Serialization;
using Blackjack;
using Newtonsoft.Json;

/// <summary>What is stored of a player. A new record is a new player's.</summary>
public sealed class PlayerData
{
    // A record without it is somebody else's: its reader must not take a player for a new one.
    [JsonProperty(Required = Required.Always)]
    public long Credit { get; set; } = BlackjackConfig.PlayerInitialBalance;

    /// <summary>Rewards granted and not yet moved into the credit.</summary>
    public long UnclaimedReward { get; set; }

    /// <summary>Names a reward for the moment between its payment and the payer's own note of it.</summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public string? RewardReceipt { get; set; }

    /// <summary>Experience within the current level.</summary>
    public long XP { get; set; }

    public int Level { get; set; } = 1;

    public bool AdsDisabled { get; set; }

    public int TotalGameCount { get; set; }

    public string? LastPlayedTableId { get; set; }

    public int NumberOfResets { get; set; }

    /// <summary>By the player's own clock.</summary>
    public DateTime LastResetTime { get; set; }

    /// <summary>The latest rewards from the server that were paid.</summary>
    public List<long> ReceivedRewardIds { get; set; } = [];

    /// <summary>For testers: the stake that every round counts as for experience, when above 0.</summary>
    public long OverrideXpReward { get; set; }

    // No game leads to such values: the file is damaged, and its last good content is the better one.
    [OnDeserialized]
    void Check(StreamingContext _)
    {
        if (Credit < 0 || UnclaimedReward < 0 || Level < 1) throw new JsonSerializationException("Chips or level are below their least.");
    }
}

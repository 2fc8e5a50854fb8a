using Newtonsoft.Json;

namespace Blackjack;

/// <summary>What it takes to pass through a level, and what reaching it brings.</summary>
public sealed class PlayerLevelData
{
    [JsonProperty("number")]
    public int Level { get; set; }

    /// <summary>Experience at which the level starts, when all levels are counted together.</summary>
    [JsonIgnore]
    public long StartXP { get; set; }

    [JsonProperty("xp")]
    public long XPPerLevel { get; set; }

    [JsonProperty("reward")]
    public int Reward { get; set; }

    /// <summary>The balance that a player of this level should have.</summary>
    [JsonProperty("target_balance")]
    public long TargetBalance { get; set; }

    [JsonIgnore]
    public bool IsMaxLevel => BlackjackConfig.IsMaxLevel(Level);
}

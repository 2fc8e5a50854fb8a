using KestRune;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>
/// What the player owns and has reached. Every change is saved at once, so nothing is lost however the game ends.
/// </summary>
public sealed partial class PlayerProfile
{
    public const string ProfileKey = "PlayerData";

    readonly GameHost host = GameHost.Current;
    PlayerData data;

    public PlayerProfile()
    {
        data = host.Records.Load<PlayerData>(ProfileKey) ?? new PlayerData();

        // The total overflowed in an early version. A player to whom that happened has earned the next level.
        if (data.XP < 0) data.XP = int.MaxValue;
        if (host.CheckUpdateToVersion("1.7.1")) TakeOverEarlierExperience();
        ClaimRewardEntirely();
    }

    public event Action? XpUpdated;

    public event Action<TableConfig>? TableUnlocked;

    public event Action<int>? LevelUp;

    public event Action? CreditUpdated;

    public long Credit
    {
        get => data.Credit;
        set
        {
            data.Credit = value;
            Save();
            CreditUpdated?.SafeInvoke();
        }
    }

    public long UnclaimedReward
    {
        get => data.UnclaimedReward;
        set
        {
            data.UnclaimedReward = value;
            Save();
        }
    }

    public long XP
    {
        get => data.XP;
        set
        {
            data.XP = value;
            Save();
        }
    }

    public int Level
    {
        get => data.Level;
        set
        {
            data.Level = Math.Max(value, 1);
            Save();
        }
    }

    public bool AdsDisabled
    {
        get => data.AdsDisabled;
        set
        {
            data.AdsDisabled = value;
            Save();
        }
    }

    public int TotalGameCount
    {
        get => data.TotalGameCount;
        set
        {
            data.TotalGameCount = value;
            Save();
        }
    }

    public string? LastPlayedTableId
    {
        get => data.LastPlayedTableId;
        set
        {
            data.LastPlayedTableId = value;
            Save();
        }
    }

    public long OverrideXpReward
    {
        get => data.OverrideXpReward;
        set
        {
            data.OverrideXpReward = value;
            Save();
        }
    }

    public int NumberOfResets => data.NumberOfResets;

    public DateTime LastResetTime => data.LastResetTime;

    public PlayerLevelData? LevelData => BlackjackConfig.GetPlayerLevelData(data.Level);

    /// <summary>The regular table that opened last; null while none is open.</summary>
    public RegularGameTableConfig? LastUnlockedTable =>
        BlackjackConfig.TableConfigs?.OrderBy(table => table.UnlockLevel).LastOrDefault(table => table.UnlockLevel <= Level);

    /// <summary>Adds chips, up to the largest number that can be stored.</summary>
    public void AddCredit(long value) => Credit = AddUpToLimit(Credit, value);

    /// <summary>Refuses when the player has less, so the credit never goes below zero.</summary>
    public void SubtractCredit(long value)
    {
        if (Credit - value < 0)
        {
            Log.Error($"[BJ-GAMEPLAY] You are trying to substract player's credit {value}, but player has only {Credit}");
            return;
        }

        Credit -= value;
    }

    public void AddReward(long value)
    {
        if (value < 0)
        {
            Log.Error($"[BJ-GAMEPLAY] AddReward: reward can't be negative {value}");
            return;
        }

        UnclaimedReward = AddUpToLimit(UnclaimedReward, value);
    }

    /// <summary>Moves chips from the rewards into the credit.</summary>
    public void ClaimReward(long value, bool visualise)
    {
        if (value < 0)
        {
            Log.Error($"[BJ-GAMEPLAY] ClaimReward: reward can't be negative {value}");
            return;
        }

        if (value > UnclaimedReward)
        {
            Log.Error($"[BJ-GAMEPLAY] ClaimReward: can't claim more reward {value}, that was added {UnclaimedReward}");
            value = UnclaimedReward;
        }

        // One save for both: a game that ends in between must neither lose the chips nor pay them twice.
        data.UnclaimedReward -= value;
        AddCredit(value);
        if (visualise) host.ShowCreditChange(value);
    }

    public void ClaimRewardEntirely() => ClaimReward(UnclaimedReward, true);

    static long AddUpToLimit(long sum, long value) => long.CreateSaturating((Int128)sum + value);
}

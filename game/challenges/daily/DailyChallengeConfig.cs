using Blackjack.DailyChallenges;

namespace Blackjack;

/// <summary>What the configuration says about the daily challenge.</summary>
public sealed class DailyChallengeConfig
{
    Lazy<DailyChallengeDayData[]?> bank;
    Lazy<DailyChallengeMap[]?> map;

    /// <summary>Bank and map are large, and most runs never open them, so they are read on first use.</summary>
    public DailyChallengeConfig(Func<DailyChallengeDayData[]?>? readBank = null, Func<DailyChallengeMap[]?>? readMap = null)
    {
        bank = new(() => readBank?.Invoke());
        map = new(() => readMap?.Invoke());
    }

    public bool DcOn { get; set; }

    /// <summary>Chips for the first win of a day.</summary>
    public long DcReward { get; set; }

    /// <summary>Skips the calendar until the player has tried something today.</summary>
    public bool DcStraightToToday { get; set; }

    public bool DcAdOnFirstToday { get; set; }

    public bool DcAdOnSubsequentToday { get; set; }

    public bool DcAdOnFirstPreviousDays { get; set; }

    public bool DcAdOnSubsequentPreviousDays { get; set; }

    /// <summary>After a loss all rounds come again, not only the lost one.</summary>
    public bool DcReplayFromStart { get; set; }

    public List<int>? DcDealsToSurface { get; set; }

    public List<int>? DcDealsToSurfaceFirstSession { get; set; }

    public bool DailyChallengeTableButtonEnabled { get; set; }

    public bool DailyChallengeTableButtonTagEnabled { get; set; }

    public DailyChallengeTableConfig? DailyChallengeTableConfig { get; set; }

    public DailyChallengeDayData[]? DailyChallenges
    {
        get => bank.Value;
        set => bank = new(value);
    }

    public DailyChallengeMap[]? DailyChallengesMap
    {
        get => map.Value;
        set => map = new(value);
    }
}

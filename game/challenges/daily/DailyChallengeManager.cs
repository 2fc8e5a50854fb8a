using Blackjack.DailyChallenges;
using Engine;
using KestRune;
using Kestrune.Ads;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>Answers what the rest of the game asks about the daily challenge: is it open, which day, which cards, an ad first?</summary>
public sealed class DailyChallengeManager(
    PlayerProfile playerProfile,
    DailyChallengesProgress dailyChallengesProgress,
    DailyChallengeConfig config,
    IAdManager adManager)
{
    DailyChallengeConfig config = config;
    bool toldOfBadMap;

    /// <summary>The player's calendar day.</summary>
    public static DateTime Today => RunningGame.Current.Clock.LocalNow.Date;

    public DailyChallengesProgress DailyChallengesProgress { get; } = dailyChallengesProgress;

    public bool DcOn => config.DcOn;

    public long DcReward => config.DcReward;

    public bool DcStraightToToday => config.DcStraightToToday;

    public bool DcReplayFromStart => config.DcReplayFromStart;

    public bool DcAdOnFirstToday => config.DcAdOnFirstToday;

    public bool DcAdOnSubsequentToday => config.DcAdOnSubsequentToday;

    public bool DcAdOnFirstPreviousDays => config.DcAdOnFirstPreviousDays;

    public bool DcAdOnSubsequentPreviousDays => config.DcAdOnSubsequentPreviousDays;

    /// <summary>Null when the configuration has no such table; the challenge then stays locked.</summary>
    public TableConfig? DailyChallengeTableConfig => config.DailyChallengeTableConfig;

    public bool IsDailyChallengeUnlocked => DailyChallengeTableConfig is { } table && playerProfile.Level >= table.UnlockLevel;

    public bool DcButtonOnGameScreenEnabled => DcOn && IsDailyChallengeUnlocked && config.DailyChallengeTableButtonEnabled;

    public bool DcButtonTagOnGameScreenEnabled =>
        DcButtonOnGameScreenEnabled && config.DailyChallengeTableButtonTagEnabled && !IsTodaysChallengePlayed();

    /// <summary>The next level-up has to tell the player that the challenge is open.</summary>
    public bool DcUnlockedEnabledOnLevelUpPopup =>
        DcOn && IsDailyChallengeUnlocked && !DailyChallengesProgress.DcUnlockedWasShownOnLevelUpPopup;

    public void UpdateConfig(DailyChallengeConfig config) => this.config = config;

    public bool IsTodaysChallengePlayed() =>
        DailyChallengesProgress.IsDayPassed(Today) || DailyChallengesProgress.GetAttemptsCount(Today) > 0;

    /// <summary>Where the calendar begins. Without a map that is today.</summary>
    public DateTime GetDailyChallengesMinDate()
    {
        var dates = Array.ConvertAll(config.DailyChallengesMap ?? [], static entry => DailyChallengesData.DateOf(entry?.dateKey));
        if (!toldOfBadMap && !BlackjackConfig.PackagedChallengesAreSpoilt && (dates.Length == 0 || dates.Contains(null)))
        {
            toldOfBadMap = true;
            Log.Error($"[BJ-SYSTEM] \"{DailyChallengesData.MapKey}\" must list dates, all as {DailyChallengesData.DATE_FORMAT}.");
        }
        return dates.Min() ?? Today;
    }

    /// <summary>Returns the bank's own record, not a copy. A later look-up that finds the same record overwrites its day.</summary>
    /// <exception cref="InvalidDataException">The bank holds nothing that can be played.</exception>
    public DailyChallengeDayData GetDailyChallengeData(DateTime day)
    {
        var bank = Array.FindAll(config.DailyChallenges ?? [], static challenge => challenge is { IsWhole: true });
        if (bank.Length == 0)
        {
            throw new InvalidDataException($"There is no daily challenge to play: \"{DailyChallengesData.DaysKey}\" must list some.");
        }

        var date = DailyChallengesData.KeyOf(day);
        var id = config.DailyChallengesMap?.FirstOrDefault(entry => entry?.dateKey == date)?.id ?? -1;
        var found = Array.Find(bank, challenge => challenge.Id == id);
        if (found == null)
        {
            Log.Info($"[BJ-SYSTEM] Can not find DC Challenge with day {date}. Take a random one.");
            found = bank[RunningGame.Current.Chance.Int(bank.Length)];
        }
        found.Day = day;
        return found;
    }

    /// <summary>The latest day that is not passed yet, or else today.</summary>
    public DateTime GetTheMostRecentAvailableDay()
    {
        var earliest = GetDailyChallengesMinDate();
        for (var day = Today; day > earliest; day = day.AddDays(-1))
        {
            if (!DailyChallengesProgress.IsDayPassed(day)) return day;
        }
        return Today;
    }

    /// <summary>No ad is demanded while none is loaded.</summary>
    public bool DoWeNeedToShowDcAd(DateTime day)
    {
        var wanted = (First: DailyChallengesProgress.GetAttemptsCount(day) == 0, Today: day.Date == Today) switch
        {
            (First: true, Today: true) => DcAdOnFirstToday,
            (First: false, Today: true) => DcAdOnSubsequentToday,
            (First: true, Today: false) => DcAdOnFirstPreviousDays,
            (First: false, Today: false) => DcAdOnSubsequentPreviousDays,
        };
        return wanted && adManager.HasCachedRewardedVideo;
    }

    public bool ShouldWeShowDcSurfacingForDeal(int currentDealNumber)
    {
        var firstStart = SDK.Stats.FirstStartup;
        var deals = firstStart ? config.DcDealsToSurfaceFirstSession : config.DcDealsToSurface;
        var show = deals?.Contains(currentDealNumber) ?? false;
        Log.Info($"[BJ-GAMEPLAY] DC Surfacing: Show:{show} for deal number {currentDealNumber}, First Startup: {firstStart}");
        return show;
    }
}

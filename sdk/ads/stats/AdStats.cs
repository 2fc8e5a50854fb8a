/*
 * Holds the counters in four records of different lifespan: Runtime stays in memory, while
 * Session, Day and the history in Lifetime are read from JSON files on construction and written
 * back by the Save methods. The constructor subscribes to the ad manager's events; other figures
 * arrive through the public Increment methods. Updates of the day's figures go through the getter
 * of Day, which replaces the record when the date has changed, and not straight to dayStats.
 * Session is replaced by ResetSessionStats when a session starts.
 */
using Engine;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>Counts what happens around ads: in this run, this session, this day and the player's life. Each change is saved at once.</summary>
public sealed partial class AdStats
{
    readonly AdManager adManager;
    DayStats dayStats;

    public AdStats(AdManager adManager)
    {
        this.adManager = adManager;
        Lifetime = JSON.DeserializeFromFile(LifetimeStatsPath, new LifetimeStats());
        dayStats = JSON.DeserializeFromFile(DayStatsPath, new DayStats());
        Session = JSON.DeserializeFromFile(SessionStatsPath, new SessionStats());
        // Subscribed after the records exist, since the handlers write to them. The handlers are
        // not detached here, so a second AdStats on the same manager would count each banner twice
        // in the stored lifetime figure.
        adManager.AnalyticsEventLogged += OnAnalyticsEvent;
        adManager.BannerAdWasShown += _ => OnBannerWasShown();
        adManager.InterstitialWillBeShown += _ => interstitialStartTime = Now;
        adManager.InterstitialWasShown += OnInterstitialWasShown;
        adManager.RewardedVideoWillBeShown += _ => rewardedVideoStartTime = Now;
        adManager.RewardedVideoWasShown += OnRewardedVideoWasShown;
        adManager.AdUnitLoaded += OnAdUnitLoaded;
        adManager.AdUnitFailedToLoad += OnAdUnitFailedToLoad;
    }

    public static string LifetimeStatsPath => PathOf("Lifetime.json");

    public static string DayStatsPath => PathOf("Day.json");

    public static string SessionStatsPath => PathOf("Session.json");

    public LifetimeStats Lifetime { get; }

    public RuntimeStats Runtime { get; } = new();

    /// <summary>Today's figures, by the day in UTC.</summary>
    public DayStats Day
    {
        get
        {
            // A new DayStats has Day -1, which no date matches, so the first access also resets a
            // record that was never stamped. A record of day 41 read on day 42 is replaced by an
            // empty one.
            if (dayStats.Day != Now.DayOfYear) ResetDayStats();
            return dayStats;
        }
    }

    /// <summary>After a start it goes on from the last run, until a new session begins.</summary>
    public SessionStats Session { get; private set; }

    /// <summary>Attempts in this run that the rules let through, also those that found no ad.</summary>
    public int InterstitialShowCount { get; set; }

    public int InterstitialShowSuccessCount { get; set; }

    /// <summary>Attempts in this run, also those that found no ad.</summary>
    public int RewardedShowCount { get; set; }

    public int RewardedShowSuccessCount { get; set; }

    [Obsolete("Use Lifetime.InterstitialImpressionCount instead")]
    public int InterstitialImpressionLifetimeCount => Lifetime.InterstitialImpressionCount;

    [Obsolete("Use Lifetime.RewardedVideoImpressionCount instead")]
    public int RewardedImpressionLifetimeCount => Lifetime.RewardedVideoImpressionCount;

    /// <summary>
    /// Banners are not included: 3 interstitials, 2 rewarded videos and 10 banners give 5.
    /// </summary>
    [Obsolete("Add the two counts of Lifetime instead")]
    public int ImpressionLifetimeCount => Lifetime.InterstitialImpressionCount + Lifetime.RewardedVideoImpressionCount;

    [Obsolete("Use Runtime.InterstitialRequestCount instead")]
    public int InterstitialRequestCount => Runtime.InterstitialRequestCount;

    [Obsolete("Use Runtime.RewardedVideoRequestCount instead")]
    public int RewardedRequestCount => Runtime.RewardedVideoRequestCount;

    static DateTime Now => RunningGame.Current.Clock.UtcNow;

    public void IncrementInterstitialOpportunityCount()
    {
        Runtime.InterstitialOpportunityCount++;
        Session.InterstitialOpportunityCount++;
        SaveSessionStats();
    }

    public void IncrementRewardedVideoOpportunityCount()
    {
        Runtime.RewardedVideoOpportunityCount++;
        Session.RewardedVideoOpportunityCount++;
        SaveSessionStats();
    }

    public void IncrementInterstitialImpressionCount()
    {
        Runtime.InterstitialImpressionCount++;
        Lifetime.InterstitialImpressionCount++;
        Day.InterstitialImpressionCount++;
        Session.InterstitialImpressionCount++;
        SaveDayAndSession();
    }

    public void IncrementRewardedVideoImpressionCount()
    {
        Runtime.RewardedVideoImpressionCount++;
        Lifetime.RewardedVideoImpressionCount++;
        Day.RewardedVideoImpressionCount++;
        Session.RewardedVideoImpressionCount++;
        SaveDayAndSession();
    }

    public void IncrementInterstitialClickCount()
    {
        Session.InterstitialClickCount++;
        SaveSessionStats();
    }

    public void IncrementRewardedVideoClickCount()
    {
        Session.RewardedVideoClickCount++;
        SaveSessionStats();
    }

    public void ResetDayStats()
    {
        Log.Verbose("[RORIDU][Ads] Resetting per day stats");
        // Without today's number here, the Day getter would reset the record at each access.
        dayStats = new DayStats { Day = Now.DayOfYear };
        SaveDayStats();
    }

    public void ResetSessionStats()
    {
        Log.Verbose("[RORIDU][Ads] Resetting per session stats");
        // A caller that kept the former Session would go on changing a record that is no longer
        // saved.
        Session = new SessionStats();
        SaveSessionStats();
    }

    /// <summary>
    /// Writes dayStats as it is, without a check of the date; the methods of this class that call
    /// it have just gone through Day or made the record.
    /// </summary>
    public void SaveDayStats() => Save(DayStatsPath, dayStats);

    public void SaveSessionStats() => Save(SessionStatsPath, Session);

    public void SaveLifetimeStats() => Save(LifetimeStatsPath, Lifetime);

    static string PathOf(string file) => Path.Combine(RunningGame.Current.Files.DataFolder, "AdStats", file);

    /// <summary>
    /// The record is serialized when the callback runs, so the file gets the figures of that
    /// moment.
    /// </summary>
    static void Save(string path, object record) =>
        RunningGame.Current.Files.Unsaved.Save(path, () => JSON.SerializeToFile(path, record), isProgress: false);

    void SaveDayAndSession()
    {
        SaveDayStats();
        SaveSessionStats();
    }

    /// <summary>Ties together all requests that it takes to fill a slot once.</summary>
    public sealed class RequestSlotId
    {
        /// <summary>
        /// Null until the first Generate. AdSlotLoader generates an id at construction and after
        /// each load, and hands its units this object rather than the text, so a new id reaches
        /// them without another assignment.
        /// </summary>
        string? id;

        public void Generate() => id = RunningGame.Current.Chance.Guid().ToString();

        public string? Get() => id;
    }
}

/*
 * Flattens session, day, device and clock state into one dictionary keyed by feature name, which
 * the caller passes in and which is changed in place. SetSharedFeatures reads the clock once,
 * writes the timing features, and hands the counters to SetCounts and the revenue lists to
 * SetCpms. A null entry means that nothing is known yet, and ModelInference treats it like a
 * missing key. Features are matched by name, so a key renamed here without the manifest leaves
 * that feature to its default, or to an exception if it has none.
 */
using Engine;

namespace Kestrune.Ads;

/// <summary>What both models are told about the player's recent games and ads. A feature without a value takes the manifest's default.</summary>
public static class MLFeaturesHelper
{
    static RunningGame Game => RunningGame.Current;

    public static void SetSharedFeatures(AdManager adManager, Dictionary<string, object?> inputData)
    {
        var (app, session, day) = (adManager.Proxy.AppInfo, adManager.Stats.Session, adManager.Stats.Day);
        // The elapsed times and the local hour all come from this one reading, so they agree with
        // each other.
        var now = Game.Clock.Now;
        inputData["session_id"] = app.SessionCount;
        // DateTime subtraction ignores Kind, so InstallDate has to be in UTC. The cast drops the
        // fraction: 90 seconds after the install gives 1.
        inputData["minutes_since_install"] = (int)(now.UtcDateTime - app.InstallDate).TotalMinutes;
        inputData["session_length_s"] = app.SessionLength;
        inputData["time_since_last_session_start_s"] = (float)(now.UtcDateTime - app.SessionStartTime).TotalSeconds;
        SetLastAd("interstitial", session.LastInterstitialFinishedTimestamp, session.LastInterstitialLength);
        SetLastAd("rewarded", session.LastRewardedVideoFinishedTimestamp, session.LastRewardedVideoLength);
        SetCounts(inputData, session, day);
        inputData["local_hour_of_day"] = now.Hour + (now.Minute / 60f);
        // DayOfWeek counts from Sunday as 0, and the shift makes Monday 0 and Sunday 6: (1 + 6) %
        // 7 = 0, (0 + 6) % 7 = 6.
        inputData["local_day_of_week"] = ((int)now.DayOfWeek + 6) % 7;
        SetCpms(inputData, "interstitial_cpm", "session", session.InterstitialRevenues);
        SetCpms(inputData, "rewarded_cpm", "session", session.RewardedVideoRevenues);
        SetCpms(inputData, "interstitial_cpm", "daily", day.InterstitialRevenues);
        SetCpms(inputData, "rewarded_cpm", "daily", day.RewardedVideoRevenues);
        inputData["network_quality"] = Game.Device.Network switch
        {
            NetworkReach.None => "offline",
            NetworkReach.Carrier => "cellular",
            NetworkReach.Local => "wifi",
            _ => "unknown",
        };
        inputData["platform"] = "android";
        inputData["timezone_offset"] = now.Offset.TotalHours;
        inputData["prev_interstitial_placement_id"] = session.LastInterstitialPlacementId;
        // Written last, so a custom counter that shares its name with a feature above replaces
        // that feature's value.
        foreach (var (name, counter) in adManager.CustomCounters.Counters) inputData[name] = counter.CurrentValue;

        void SetLastAd(string format, long finishedAt, float length)
        {
            // Timestamps are Unix milliseconds, and a value below 1 counts as no such ad yet. An
            // ad that finished 2500 ms ago gives 2.5.
            inputData[$"time_since_last_{format}_s"] = finishedAt < 1 ? null : (now.ToUnixTimeMilliseconds() - finishedAt) / 1000.0;
            inputData[$"last_{format}_length_s"] = finishedAt < 1 ? null : length;
        }
    }

    /// <summary>The mean and the highest of a "session" or of a day; of a session also the latest.</summary>
    internal static void SetCpms(Dictionary<string, object?> inputData, string name, string scope, List<double> cpms)
    {
        // Average and Max throw on an empty list of doubles, hence the null.
        inputData[$"avg_{name}_{scope}"] = cpms.Count == 0 ? null : cpms.Average();
        inputData[$"max_{name}_{scope}"] = cpms.Count == 0 ? null : cpms.Max();
        // This key carries no scope, so writing it for the day as well would overwrite the
        // session's value. The list must run from oldest to newest for its final entry to be the
        // latest.
        if (scope == "session") inputData[$"last_{name}"] = cpms.Count == 0 ? null : cpms[^1];
    }

    /// <summary>
    /// Zeros are written as values, not as null, so a count of zero reaches the model and does not
    /// trigger the default. Clicks and closes are sums over interstitials and rewarded videos.
    /// </summary>
    static void SetCounts(Dictionary<string, object?> inputData, SessionStats session, DayStats day)
    {
        inputData["interstitial_opportunity_session"] = session.InterstitialOpportunityCount;
        inputData["total_interstitial_session"] = session.InterstitialImpressionCount;
        inputData["total_rewarded_session"] = session.RewardedVideoImpressionCount;
        inputData["total_banner_session"] = session.BannerImpressionCount;
        inputData["total_interstitial_length_session_s"] = session.TotalInterstitialLength;
        inputData["total_rewarded_length_session_s"] = session.TotalRewardedVideoLength;
        inputData["total_ad_clicks_session"] = session.InterstitialClickCount + session.RewardedVideoClickCount;
        inputData["total_ad_closes_session"] = session.InterstitialCloseCount + session.RewardedVideoCloseCount;
        inputData["total_games_win_session"] = session.GameEndWinCount;
        inputData["total_games_lose_session"] = session.GameEndLoseCount;
        inputData["total_games_other_session"] = session.GameEndOtherCount;
        inputData["game_end_win_session_streak"] = session.GameEndWinStreakCount;
        inputData["game_end_lose_session_streak"] = session.GameEndLoseStreakCount;
        inputData["total_game_length_s"] = session.TotalGameLength;
        inputData["total_sessions_daily"] = day.SessionCount;
        inputData["total_game_starts_daily"] = day.GameStartCount;
        inputData["total_interstitial_daily"] = day.InterstitialImpressionCount;
        inputData["total_rewarded_daily"] = day.RewardedVideoImpressionCount;
        inputData["total_banner_daily"] = day.BannerImpressionCount;
        inputData["total_session_resume_background"] = session.SessionResumeBackgroundCount;
        inputData["total_session_resume_fresh"] = session.SessionResumeFreshCount;
    }
}

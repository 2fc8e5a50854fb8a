/*
 * Turns events of the ad manager into figures. The class's constructor subscribes the handlers,
 * and each updates the records that its event concerns and then saves them. Loads with a known
 * price and no-fills also go into a price history in Lifetime through AddRequestStat. The two
 * start times are set when an ad is about to be shown and read once it was shown, so the lengths
 * need the events in that order.
 */
using System.Globalization;

namespace Kestrune.Ads;

/// <content>What the statistics make of the events of the game, of shows and of loads.</content>
public sealed partial class AdStats
{
    const int RequestsRemembered = 50;

    // The codes for "no ad at that price". Other failures say nothing about what ads are worth.
    const int NoFill = 204;
    const int NoNetworkFilled = -5001;

    DateTime interstitialStartTime;
    DateTime rewardedVideoStartTime;

    static long Timestamp => new DateTimeOffset(Now).ToUnixTimeMilliseconds();

    /// <summary>
    /// The seven lists run in parallel: position i in each belongs to the same request, newest
    /// first. A call must therefore add to all of them, null values included.
    /// </summary>
    public void AddRequestStat(float cpmFloor, float cpm, string? networkName, string? adUnitId, int adUnitType, string? revenuePrecision)
    {
        var history = Lifetime.MLCpm;
        Remember(history.RequestsCpms, cpm);
        Remember(history.RequestsCpmFloors, cpmFloor);
        Remember(history.RequestsNetworks, networkName);
        Remember(history.RequestsAdUnits, adUnitId);
        Remember(history.RequestsSessionIds, adManager.Proxy.AppInfo.SessionCount);
        Remember(history.RequestsAdUnitTypes, adUnitType);
        Remember(history.RequestsRevenuePrecisions, revenuePrecision);
        SaveLifetimeStats();

        static void Remember<T>(List<T> list, T value)
        {
            list.Insert(0, value);
            // One item is added per call, so removing the one at position 50, the oldest of 51,
            // keeps 50.
            if (list.Count > RequestsRemembered) list.RemoveAt(RequestsRemembered);
        }
    }

    static int TypeOf(IAdUnit unit) => unit.AnalyticsType == AdFormat.Interstitial.Name ? 0 : 1;

    static void AddRevenue(AdInfo ad, List<double> ofSession, List<double> ofDay)
    {
        // An unknown revenue is left out rather than stored as 0, so these lists can be shorter
        // than the count of ads.
        if (!ad.HasKnownRevenue) return;
        ofSession.Add(ad.Cpm);
        ofDay.Add(ad.Cpm);
    }

    void OnAnalyticsEvent(string name, string? argumentType, string? argumentValue, Dictionary<string, object?>? payload)
    {
        switch (name)
        {
            case "Session_Start":
                Day.SessionCount++;
                SaveDayStats();
                ResetSessionStats();
                break;
            case "Session_Resume":
                // A missing payload or any other state counts as a resume from the background.
                if (payload?.GetValueOrDefault("state") is "fresh") Session.SessionResumeFreshCount++;
                else Session.SessionResumeBackgroundCount++;
                SaveSessionStats();
                break;
            case "Game_Start":
                Day.GameStartCount++;
                SaveDayStats();
                break;
            case "Game_End":
                OnGameEnd(argumentValue, payload?.GetValueOrDefault("game_length"));
                break;
        }
    }

    void OnGameEnd(string? result, object? length)
    {
        // The invariant culture reads "12.5" alike whatever the device's language. A length that
        // is null, unparsable or of another type adds 0.
        Session.TotalGameLength += length switch
        {
            float seconds => seconds,
            double seconds => (float)seconds,
            string text when float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var seconds) => seconds,
            _ => 0,
        };
        if (result == "win") Session.GameEndWinCount++;
        else if (result == "lose") Session.GameEndLoseCount++;
        else Session.GameEndOtherCount++;
        // A win, a win and a loss give win streaks of 1, 2 and 0 and loss streaks of 0, 0 and 1;
        // any other result ends both.
        Session.GameEndWinStreakCount = result == "win" ? Session.GameEndWinStreakCount + 1 : 0;
        Session.GameEndLoseStreakCount = result == "lose" ? Session.GameEndLoseStreakCount + 1 : 0;
        SaveSessionStats();
    }

    void OnBannerWasShown()
    {
        Runtime.BannerImpressionCount++;
        Lifetime.BannerImpressionCount++;
        Day.BannerImpressionCount++;
        Session.BannerImpressionCount++;
        // The lifetime count is written to the settings by its setter and Runtime is not kept, so
        // only day and session need a save.
        SaveDayAndSession();
    }

    void OnInterstitialWasShown(AdWasShownEventArgs shown)
    {
        Session.InterstitialCloseCount++;
        Session.LastInterstitialFinishedTimestamp = Timestamp;
        Session.LastInterstitialLength = (float)(Now - interstitialStartTime).TotalSeconds;
        Session.TotalInterstitialLength += Session.LastInterstitialLength;
        Session.LastInterstitialPlacementId = shown.Placement;
        AddRevenue(shown.Ads[0], Session.InterstitialRevenues, Day.InterstitialRevenues);
        SaveDayAndSession();
    }

    void OnRewardedVideoWasShown(AdWasShownEventArgs shown)
    {
        Session.RewardedVideoCloseCount++;
        Session.LastRewardedVideoFinishedTimestamp = Timestamp;
        Session.LastRewardedVideoLength = (float)(Now - rewardedVideoStartTime).TotalSeconds;
        Session.TotalRewardedVideoLength += Session.LastRewardedVideoLength;
        AddRevenue(shown.Ads[0], Session.RewardedVideoRevenues, Day.RewardedVideoRevenues);
        SaveDayAndSession();
    }

    void OnAdUnitLoaded(IAdUnit unit, AdInfo ad)
    {
        if (unit.Mediation != adManager.AdProvider?.Name) return;
        // Only a known price enters the history, yet the request counts as a success either way.
        if (ad.HasKnownRevenue) AddRequestStat(unit.CpmFloor, (float)ad.Cpm, ad.NetworkName, unit.AdUnitId, TypeOf(unit), ad.RevenuePrecision);
        if (TypeOf(unit) == 0) AddRevenue(ad, Session.MLCpmInterstitialRevenues, Day.MLCpmInterstitialRevenues);
        else AddRevenue(ad, Session.MLCpmRewardedVideoRevenues, Day.MLCpmRewardedVideoRevenues);
        Session.MLCpmRequestSuccessCount++;
        Day.MLCpmRequestSuccessCount++;
        // Comes last because it also saves the figures changed above.
        CountRequest();
    }

    void OnAdUnitFailedToLoad(IAdUnit unit, ErrorInfo error)
    {
        if (unit.Mediation != adManager.AdProvider?.Name || error.Code is not (NoFill or NoNetworkFilled)) return;
        // A no-fill enters the history as a price of 0 beside the floor that was asked.
        AddRequestStat(unit.CpmFloor, 0, "", unit.AdUnitId, TypeOf(unit), "");
        CountRequest();
    }

    void CountRequest()
    {
        Session.MLCpmRequestCount++;
        Day.MLCpmRequestCount++;
        SaveDayAndSession();
    }
}

using Engine;
using KestRune;
using Kestrune.Analytics;

namespace Kestrune.Ads;

/// <summary>Sends "GC_pro", once in a player's life, when enough games have ended and the first interstitials earned enough.</summary>
sealed class GCProHandler
{
    // The attribution keeps the same three values in games without ads of ours.
    const string GameCountPrefsKey = "KRN_AppsFlyer_CompletedGamesCount";
    const string IsEventLoggedPrefsKey = "KRN_AppsFlyer_GcProEventLogged";
    const string RevenueValuesPrefsKey = "KRN_AppsFlyer_CpmValues";
    const int MostRevenueValues = 100;

    AdManager adManager = null!;
    GcProEventConfig? config;

    static int GamesCount
    {
        get => RunningGame.Current.Settings.GetInt(GameCountPrefsKey);
        set => RunningGame.Current.Settings.SetInt(GameCountPrefsKey, value);
    }

    static bool IsEventLogged
    {
        get => StoredSettingsEx.GetBool(IsEventLoggedPrefsKey, defaultValue: false);
        set => StoredSettingsEx.SetBool(IsEventLoggedPrefsKey, value);
    }

    static List<double> RevenueValues
    {
        get => StoredSettingsEx.GetObject<List<double>?>(RevenueValuesPrefsKey, null) ?? [];
        set => StoredSettingsEx.SetObject(RevenueValuesPrefsKey, value);
    }

    public void Init(AdManager adManager)
    {
        this.adManager = adManager;
        adManager.Proxy.DisablePlatformGcPro();
        adManager.AnalyticsEventLogged += ProcessAnalyticsEvent;
        adManager.Proxy.RemoteConfig.Updated += ReadRemoteConfig;
        ReadRemoteConfig();
    }

    public void TrackRevenue(AdInfo adInfo, string adFormat)
    {
        if (adFormat != AdFormat.Interstitial.RevenueFormat) return;
        if (RevenueValues is { Count: < MostRevenueValues } values) RevenueValues = [.. values, adInfo.Revenue];
    }

    /// <summary>Of the first so many interstitials; -1 while there were fewer.</summary>
    static double GetAverageCpm(int count)
    {
        if (count <= 0) return 0;
        var values = RevenueValues;
        return values.Count < count ? -1 : values.Take(count).Average() * 1000;
    }

    void ReadRemoteConfig() => config = adManager.Proxy.RemoteConfig.GcProEventConfig;

    void ProcessAnalyticsEvent(string name, string? argumentType, string? argumentValue, Dictionary<string, object?>? payload)
    {
        if (name == "Game_End") GameEndLogged();
    }

    void GameEndLogged()
    {
        GamesCount++;
        if (IsEventLogged || config == null || GamesCount < config.Games) return;
        if (GetAverageCpm(config.InterstitialCount) < config.InterstitialAvgCpm) return;
        adManager.Proxy.Analytics.SendEvent(new AnalyticsEvent { Name = "GC_pro", Categories = ["Global"], Payload = [] });
        IsEventLogged = true;
    }
}

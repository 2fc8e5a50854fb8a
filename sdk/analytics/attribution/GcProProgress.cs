using Engine;

namespace KestRune.Analytics;

/// <summary>How far the player is on the way to the event "GC_pro". Either the ads module counts here, or the AppsFlyer manager.</summary>
public static class GcProProgress
{
    const string GameCountPrefsKey = "KRN_AppsFlyer_CompletedGamesCount";
    const string IsEventLoggedPrefsKey = "KRN_AppsFlyer_GcProEventLogged";
    const string RevenueValuesPrefsKey = "KRN_AppsFlyer_CpmValues";
    const int MostRevenues = 100;

    public static int GamesCount
    {
        get => RunningGame.Current.Settings.GetInt(GameCountPrefsKey);
        set => RunningGame.Current.Settings.SetInt(GameCountPrefsKey, value);
    }

    public static bool IsEventLogged
    {
        get => StoredSettingsEx.GetBool(IsEventLoggedPrefsKey, defaultValue: false);
        set => StoredSettingsEx.SetBool(IsEventLoggedPrefsKey, value);
    }

    /// <summary>What each of the player's first interstitials has earned.</summary>
    public static List<double> RevenueValues => StoredSettingsEx.GetObject<List<double>?>(RevenueValuesPrefsKey, null) ?? [];

    /// <summary>Other formats than the interstitial do not count, nor does a revenue that the network did not tell.</summary>
    public static void TrackRevenue(string? adFormat, double revenue)
    {
        if (adFormat != "interstitial" || revenue < 0 || !double.IsFinite(revenue)) return;
        var values = RevenueValues;
        if (values.Count < MostRevenues) StoredSettingsEx.SetObject(RevenueValuesPrefsKey, values.Append(revenue));
    }

    /// <summary>What a thousand interstitials like the first ones would earn; -1 while there are fewer than asked for.</summary>
    public static double GetAverageCpm(int count)
    {
        if (count <= 0) return 0;
        var values = RevenueValues;
        return values.Count < count ? -1 : values.Take(count).Average() * 1000;
    }

    /// <summary>Whether the rule is met, and the event has not been sent yet.</summary>
    public static bool IsDue(GcProEventConfig? rule) =>
        rule != null && !IsEventLogged && GamesCount >= rule.Games && GetAverageCpm(rule.InterstitialCount) >= rule.InterstitialAvgCpm;
}

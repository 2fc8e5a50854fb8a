using System.Globalization;
using Engine;

namespace KestRune.Analytics;

/// <content>Sums up all ad revenue. Adjust is told of it only in the first hours after the install.</content>
public partial class AppsFlyerManager
{
    const string RemainderKey = "KRN_AppsFlyer_RevenueReminder";
    const string CumulativeRevenueKey = "KRN_AppsFlyer_CumulativeRevenue";
    const string CustomThresholdReachedKey = "KRN_AppsFlyer_CustomClientRevenueThresholdReached";
    const string ReachedThresholdsCountKey = "KRN_AppsFlyer_ReachedThresholdsCount";
    const string SavedThresholdsKey = "KRN_AppsFlyer_SavedRevenueThresholds";
    const string NoRevenue = "0.0";
    const decimal StepsPerDollar = 100_000;

    public bool AdRevenueTimeframeEnded =>
        (RunningGame.Current.Clock.UtcNow - SDKCore.Stats.InstallDate).TotalHours
        > SDKCore.RemoteConfig.GetFloatWithExplicitDefaultValue("appsflyer_client_ad_revenue_timeframe", 24);

    static StoredSettings Settings => RunningGame.Current.Settings;

    /// <summary>How far each threshold lies behind the one before; the last one repeats.</summary>
    static decimal[] Thresholds =>
        Usable(StoredSettingsEx.GetObject<decimal[]?>(SavedThresholdsKey, null))
        ?? Usable(SDKCore.RemoteConfig.Get<decimal[]>("ccrtcumulative_thresholds"))
        ?? [0.05m, 0.02m];

    /// <summary>Sums of greater thresholds would not fit a number, and then no revenue at all could be reported.</summary>
    internal static string? FaultOf(decimal[] thresholds) =>
        thresholds.Length > 0 && Array.TrueForAll(thresholds, static dollars => dollars is >= 0 and <= 1_000_000)
            ? null
            : "It has to be a list of amounts up to a million.";

    /// <param name="revenue">In US dollars.</param>
    public void SendAdRevenue(string? adProviderName, string? networkName, string? adUnit, string? adFormat, double revenue)
    {
        UpdateCpmValues(adFormat, revenue);
        var cumulative = AddRevenue((decimal)revenue);
        if (CrossNextThreshold(cumulative) is { } threshold)
        {
            FirebaseAnalyticsTracker.SendCcrtCumulativeEvent(adProviderName, networkName, adUnit, adFormat, revenue, (double)threshold);
            SendAdjustEventWithinAdRevenuTimeframe(AttributionEvents.RevenueStep, new() { ["threshold"] = Text(threshold) });
        }

        CheckCustomThreshold(cumulative);
    }

    public void SendEventWithinAdRevenueTimeframe(string name, Dictionary<string, string> payload)
    {
        if (!AdRevenueTimeframeEnded) SendEvent(name, payload);
    }

    public void SendAdjustEvent(string name, Dictionary<string, string> payload) => SDKCore.Adjust.SendEvent(name, payload);

    public void SendAdjustEventWithinAdRevenuTimeframe(string name, Dictionary<string, string> payload)
    {
        if (!AdRevenueTimeframeEnded) SendAdjustEvent(name, payload);
    }

    static decimal[]? Usable(decimal[]? thresholds) => thresholds != null && FaultOf(thresholds) == null ? thresholds : null;

    static string Text(decimal dollars) => dollars.ToString("0.00000", CultureInfo.InvariantCulture);

    /// <summary>One threshold at most: the next ad crosses the next, however far the sum has jumped.</summary>
    static decimal? CrossNextThreshold(decimal cumulative)
    {
        var thresholds = Thresholds;
        var reached = Settings.GetInt(ReachedThresholdsCountKey);
        var target = thresholds.Take(reached + 1).Sum() + (Math.Max(reached + 1 - thresholds.Length, 0) * thresholds[^1]);
        if (cumulative < target) return null;

        // From the first crossing on, a new list would move targets that were already reported.
        StoredSettingsEx.SetObject(SavedThresholdsKey, thresholds);
        Settings.SetInt(ReachedThresholdsCountKey, reached + 1);
        return thresholds[Math.Min(reached, thresholds.Length - 1)];
    }

    /// <summary>Reports whole steps, and carries the rest over to the next ad.</summary>
    /// <returns>The sum of all steps so far.</returns>
    decimal AddRevenue(decimal revenue)
    {
        var total = revenue + StoredSettingsEx.GetDecimal(RemainderKey, NoRevenue);
        var sent = Math.Floor(total * StepsPerDollar) / StepsPerDollar;
        var cumulative = StoredSettingsEx.GetDecimal(CumulativeRevenueKey, NoRevenue) + sent;
        StoredSettingsEx.SetDecimal(RemainderKey, total - sent);
        StoredSettingsEx.SetDecimal(CumulativeRevenueKey, cumulative);
        SendAdjustEventWithinAdRevenuTimeframe(AttributionEvents.AdRevenue, new() { ["revenue"] = Text(sent) });
        return cumulative;
    }

    void CheckCustomThreshold(decimal cumulative)
    {
        if (StoredSettingsEx.GetBool(CustomThresholdReachedKey, defaultValue: false)) return;
        if ((float)cumulative < SDKCore.RemoteConfig.GetFloatWithExplicitDefaultValue("appsflyer_client_ad_revenue_threshold", 50)) return;
        if (!AdRevenueTimeframeEnded)
        {
            SDKCore.Analytics.LogEvent(AttributionEvents.RevenueThresholdReached, new() { ["cumulative_revenue"] = (double)cumulative });
        }

        StoredSettingsEx.SetBool(CustomThresholdReachedKey, true);
    }
}

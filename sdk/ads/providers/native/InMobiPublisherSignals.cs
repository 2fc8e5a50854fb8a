/*
 * Copies selected signals into InMobi's collector under the collector's own keys. Server values
 * are passed on only when the server sent them; show counts come from the ad manager's stats, and
 * only when the client list asks for them. SetSignals removes nothing itself, which is left to
 * ClearAll.
 */
using System.Globalization;
using Platform;

namespace Kestrune.Ads;

/// <summary>Tells InMobi where the player came from, what the latest ads paid, and how many were asked for in this run.</summary>
sealed class InMobiPublisherSignals(AdManager adManager)
{
    readonly SignalCollector collector = SignalCollector.InMobi;

    public void SetSignals(Signals signals)
    {
        FromServer("acquisition_source", "ua_type", static source => Convert.ToString(source, CultureInfo.InvariantCulture) ?? "");
        FromServer("avg_cpm_last_10_inter", "abp_10_int", PerImpression);
        FromServer("avg_cpm_last_10_rv", "abp_10_rew", PerImpression);
        if (signals.Client?.Contains("session_depth_inter") == true) collector.Set("s_dep_int", adManager.Stats.InterstitialShowCount);
        if (signals.Client?.Contains("session_depth_rv") == true) collector.Set("s_dep_rew", adManager.Stats.RewardedShowCount);

        void FromServer(string key, string signal, Func<object?, object> convert)
        {
            // The conversion runs inside the guard too, with a separate guard for each signal.
            if (signals.Server?.TryGetValue(key, out var value) == true) Guard.Run(() => collector.Set(signal, convert(value)));
        }
    }

    public void ClearAll() => collector.ClearAll();

    /// <summary>
    /// A CPM is the price of a thousand impressions, so 2.5 becomes 0.0025 for one. A null converts
    /// to 0.
    /// </summary>
    static object PerImpression(object? cpm) => Convert.ToDouble(cpm, CultureInfo.InvariantCulture) / 1000;
}

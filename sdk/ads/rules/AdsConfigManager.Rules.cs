/*
 * Decides whether an interstitial may be shown at a placement. CheckIfInterstitialAvailable first
 * settles the cases that need no rules, then CheckRestrictions runs the registered checks and
 * reports each answer in one analytics event. The checks receive only the placement, so
 * CheckRestrictions first stores the ad's details in a field and raises the stored count of
 * requests, which the newcomers' checks read. All checks must pass for the ad to be allowed.
 */
using System.Globalization;
using Engine;
using KestRune;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <content>The checks that an interstitial has to pass.</content>
public sealed partial class AdsConfigManager
{
    public const string RulesBypassEnabledPrefsKey = "KRN_AdManager_RulesBypassEnabled";
    public const string NewcomersIntertstitialCountPrefsKey = "KRN_AdConfig_NewcomersIntertstitialCount";

    /// <summary>
    /// Keyed by the name under which the answer appears in the event. The names that
    /// CheckRestrictions writes itself, such as "placement", would overwrite an answer stored under
    /// the same name.
    /// </summary>
    readonly OrderedDictionary<string, Func<string, bool>> interstitialRestrictions = [];
    /// <summary>
    /// Belongs to the latest request; null when that had no ad unit or no ad details, and then both
    /// cpm checks pass.
    /// </summary>
    AdInfo? interstitialAdInfo;

    public bool RulesBypassEnabled => StoredSettingsEx.GetBool(RulesBypassEnabledPrefsKey, defaultValue: false);

    /// <summary>How often the rules were asked in this player's life, whatever they answered.</summary>
    public int NewcomersIntertstitialCount
    {
        get => RunningGame.Current.Settings.GetInt(NewcomersIntertstitialCountPrefsKey);
        set => RunningGame.Current.Settings.SetInt(NewcomersIntertstitialCountPrefsKey, value);
    }

    /// <summary>A check that replaces another one keeps its place in the order.</summary>
    public void RegisterInterstitialRestriction(string analyticsKey, Func<string, bool> check) => interstitialRestrictions[analyticsKey] = check;

    public void UnregisterInterstitialRestriction(string analyticsKey) => interstitialRestrictions.Remove(analyticsKey);

    /// <summary>
    /// The order matters: the bypass comes before everything else, and a configuration without a
    /// placement map allows every placement, whereas a map that lacks this placement forbids it.
    /// Only a request that reaches CheckRestrictions raises the newcomers' count.
    /// </summary>
    public bool CheckIfInterstitialAvailable(AdOpportunity adOpportunity)
    {
        var placement = adOpportunity.Placement;
        Log.Info($"[RORIDU][Ads] Checking restriction rules for placement \"{placement}\"");
        if (RulesBypassEnabled || placement == Placements.AlwaysShowId)
        {
            Log.Info($"[RORIDU][Ads] {(RulesBypassEnabled ? "Restriction rules disabled" : "Debug always show placement")} -> True");
            proxy.Analytics.SendAdEvent(AnalyticEvents.AdCheck, new() { ["debug_always_pass"] = true });
            return true;
        }

        if (Config?.Placements == null)
        {
            Log.Info("[RORIDU][Ads] Config.Placements is null -> True");
            return true;
        }

        if (IsConfigured(placement)) return CheckRestrictions(adOpportunity);
        Log.Warning($"[RORIDU][Ads] No configuration for placement \"{placement}\" -> False");
        return false;
    }

    static string TypeOf(object? value) => value?.GetType().FullName ?? "Null";

    // A rule about a counter that the game does not have blocks no ad.
    static bool PassWithWarning(string rule, string? key, string problem)
    {
        Log.Warning($"[RORIDU][Ads] {rule} custom counter rule \"{key}\": {problem} -> True");
        return true;
    }

    // Every check runs, so that the event tells all the reasons against an ad and not just the first.
    bool CheckRestrictions(AdOpportunity adOpportunity)
    {
        var (placement, unit) = (adOpportunity.Placement, adOpportunity.AdUnit);
        interstitialAdInfo = unit?.AdInfo;
        // Raised before the checks, so that the player's first request is seen as number 1.
        NewcomersIntertstitialCount++;
        Dictionary<string, object?> payload = [];
        var result = true;
        // Loops over a copy, so that a check may register or remove restrictions without breaking
        // the loop.
        foreach (var (key, check) in interstitialRestrictions.ToArray())
        {
            var passed = check(placement);
            payload[key] = passed;
            result &= passed;
        }

        payload["placement"] = placement;
        payload["placement_id"] = placement;
        payload["date_time"] = RunningGame.Current.Clock.UtcNow.ToString(CultureInfo.InvariantCulture);
        payload["show_ad"] = result;
        payload["funnel_id"] = unit?.FunnelId;
        payload["ad_opportunity_id"] = adOpportunity.Id;
        payload["count"] = adManager.Stats.Runtime.InterstitialOpportunityCount;
        payload["ad_unit_loaded"] = unit is { IsLoaded: true };
        proxy.Analytics.SendAdEvent(AnalyticEvents.AdCheck, payload);
        Log.Info($"[RORIDU][Ads] Final rules result for placement \"{placement}\" -> {result}");
        return result;
    }

    /// <summary>
    /// Applies the limits one after another and stops at the first that blocks. Each value must
    /// exceed its limit: with BlockFirstImpressions at 3, requests 1 to 3 are blocked and the
    /// fourth goes on to the time rule. The counter is looked at last, and only if the rule names
    /// one.
    /// </summary>
    bool CheckNewcomersRestrictions(string placement)
    {
        var rule = ConfigOf(placement)?.Restrictions?.NewcomersRestrictions;
        // A rule for the first session only no longer matters once the game has been started
        // before.
        if (rule == null || (rule.FirstSessionOnly && !proxy.AppInfo.FirstStartup)) return true;
        if (!Exceeds("count rule", NewcomersIntertstitialCount, rule.BlockFirstImpressions)) return false;
        if (!Exceeds("time rule", proxy.AppInfo.LifetimeSessionLength(rule.TimeCountsInBackground), rule.BlockFirstSeconds)) return false;
        if (rule.CustomCounterKey is not { Length: > 0 } key) return true;
        if (!adManager.CustomCounters.TryGetCustomCounter(key, out var counter))
        {
            return PassWithWarning("Newcomers", key, "No counter exists with such name");
        }

        var value = counter.CurrentValue;
        return value is int current
            ? Exceeds($"custom counter rule \"{key}\"", current, rule.BlockCustomCounter)
            : PassWithWarning("Newcomers", key, $"Current value type {TypeOf(value)} instead of integer");

        static bool Exceeds<T>(string what, T value, T limit)
            where T : System.Numerics.INumber<T>
        {
            Log.Logger.Info?.Log($"[RORIDU][Ads] Newcomers {what}: {value} > {limit} -> {value > limit}");
            return value > limit;
        }
    }

    bool CheckProbabilityRestrictions(string placement)
    {
        // A placement listed with a null entry has probability 0, so only a draw of 0 or less
        // would pass.
        var (random, probability) = (RunningGame.Current.Chance.Part(), ConfigOf(placement)?.InterstitialProbability ?? 0);
        var passed = random <= probability;
        Log.Logger.Info?.Log($"[RORIDU][Ads] Checking probability: random = {random}, probability = {probability} -> {passed}");
        return passed;
    }

    bool CheckInterstitialCpmRestriction(string placement)
    {
        if (interstitialAdInfo is not { Cpm: var cpm } || ConfigOf(placement)?.Restrictions?.ImpressionRestrictions is not { } rule) return true;
        // An unknown revenue of -1 becomes a cpm of -1000 and is treated as 0, so it fails any
        // floor above 0. A revenue of 0.004 is a cpm of 4, which passes a floor of 4 but not one
        // of 5.
        var passed = Math.Max(cpm, 0) >= rule.MinCpmValue;
        Log.Logger.Info?.Log($"[RORIDU][Ads] Checking interstitial revenue: min cpm = {rule.MinCpmValue}, actual cpm = {cpm} -> {passed}");
        return passed;
    }

    /// <summary>
    /// Uses one rule for the whole configuration, so the placement plays no part.
    /// </summary>
    bool CheckNewcomersCpmRestriction(string placement)
    {
        if (interstitialAdInfo is not { Cpm: var cpm } || Config?.NewcomersCpmRestriction is not { } rule) return true;
        // The count already includes this request; subtracting 1 makes the first request number 0.
        var floor = CpmHelper.CalculateNewcomersRestrictionCpm(rule, NewcomersIntertstitialCount - 1);
        var passed = Math.Max(cpm, 0) >= floor;
        Log.Logger.Info?.Log($"[RORIDU][Ads] Checking newcomers cpm restriction: min cpm = {floor}, actual cpm = {cpm} -> {passed} ");
        return passed;
    }
}

/*
 * Remembers in memory when each placement last showed an ad, how many interstitials have begun and
 * which network came last. CheckFrequencyRestrictions weighs this against a placement's rules:
 * groups are joined by one operator, and the rules in a group by another. Time based rules compare
 * the seconds since the last matching ad with a cooldown, while custom rules compare how far a
 * game counter has moved since it was cached. The methods that record a show feed later checks, so
 * a show that is not reported here does not delay the next interstitial.
 */
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <content>When the last ads were shown, and whether enough has happened since.</content>
public sealed partial class AdsConfigManager
{
    const string RuleTypeTimeBased = "time_based";
    const string RuleTypeCustom = "custom";
    const string AnyAd = "any";
    const string AnyInterstitial = "any_int";
    const string AnyRewardedVideo = "any_rv";

    /// <summary>
    /// Holds only the latest time for each placement; a new show overwrites the one before.
    /// </summary>
    readonly Dictionary<string, DateTimeWithPause> interstitialShownTimes = [];
    readonly Dictionary<string, DateTimeWithPause> rewardedShownTimes = [];
    int interstitialShownCount;

    /// <summary>
    /// Set by both formats, so a rewarded video also changes which per-network cooldown applies to
    /// the next interstitial.
    /// </summary>
    public string? NetworkThatShowedLastImpression { get; private set; }

    /// <summary>
    /// Raises the count that lengthens the cooldown; the time itself is noted separately, by
    /// InterstitialShown. A placement that is not configured leaves no trace in either.
    /// </summary>
    public void InterstitialWillBeShown(string? adUnitId, string? placement)
    {
        if (placement == null || !IsConfigured(placement)) return;
        interstitialShownCount++;
        adManager.CustomCounters.ResetCustomCounters();
    }

    public void InterstitialShown(string? placement, string? networkName)
    {
        if (placement == null || !IsConfigured(placement)) return;
        interstitialShownTimes[placement] = DateTimeWithPause.UtcNow;
        NetworkThatShowedLastImpression = networkName;
    }

    /// <summary>Unlike an interstitial it counts at any placement, since the map lists none for rewarded videos.</summary>
    public void RewardedVideoShown(string? placement, string? networkName)
    {
        if (placement == null || Config?.Placements == null) return;
        rewardedShownTimes[placement] = DateTimeWithPause.UtcNow;
        NetworkThatShowedLastImpression = networkName;
        UpdateFrequencyRestrictionsCustomCounters(rule => rule.ResetTimerAfterRewardedVideo);
    }

    /// <summary>Restarts the counters of the chosen rules from their current values.</summary>
    public void UpdateFrequencyRestrictionsCustomCounters(Func<Rule, bool> selector)
    {
        // Walks the rules of all placements, not just the one that was shown; a null at any level
        // counts as an empty list.
        var rules = (Config?.Placements ?? []).Values
            .SelectMany(placement => placement?.Restrictions?.FrequencyRestrictions?.Groups ?? [])
            .SelectMany(group => group?.Rules ?? []);
        foreach (var rule in rules)
        {
            if (rule?.Type == RuleTypeCustom && selector(rule)) adManager.CustomCounters.UpdateCustomCounter(rule.Key);
        }
    }

    /// <summary>Seconds since the last ad at one of these placements; infinite when there was none.</summary>
    public float TimeFrom(List<string?> placements, bool includeBackgroundTime) =>
        interstitialShownTimes.Where(shown => Counts(shown.Key, AnyInterstitial, placements))
            .Concat(rewardedShownTimes.Where(shown => Counts(shown.Key, AnyRewardedVideo, placements)))
            .Select(shown => shown.Value.SecondsPassed(includeBackgroundTime))
            .Append(float.PositiveInfinity)
            .Min();

    /// <summary>
    /// A table per network replaces the growing cooldown altogether, limits included; a network
    /// that is unknown or not listed gets the plain minimum. Otherwise the time is recomputed once
    /// per interstitial shown. With a start of 30, a multiplier of 2 and an adjustment of 5, two
    /// shows give 65 and then 135, which a maximum of 120 cuts to 120. A limit of 0 or less is
    /// ignored, and the minimum is applied last, so it wins over a smaller maximum.
    /// </summary>
    public float CooldownTimeBeforeInterstitial(Rule rule, int shownCount)
    {
        var cooldown = rule.MinTimeBetweenInterstitials;
        if (rule.MinTimeBetweenInterstitialsPerNetwork is { } perNetwork)
        {
            return NetworkThatShowedLastImpression is { Length: > 0 } network ? perNetwork.GetValueOrDefault(network, cooldown) : cooldown;
        }

        for (var shown = 0; shown < shownCount; shown++) cooldown = (cooldown * rule.MinTimeMultiplier) + rule.MinTimeAdjustment;
        if (rule.MinTimeMaxValue > 0) cooldown = Math.Min(cooldown, rule.MinTimeMaxValue);
        return rule.MinTimeMinValue > 0 ? Math.Max(cooldown, rule.MinTimeMinValue) : cooldown;
    }

    static bool Counts(string placement, string anyOfItsFormat, List<string?> placements) =>
        placements.Exists(named => named == placement || named == anyOfItsFormat || named == AnyAd);

    /// <summary>Looks at every member, also when the answer is clear, so that the log shows them all.</summary>
    static bool Join<T>(string? how, List<T?>? members, Func<T, bool> check)
        where T : class
    {
        // Any other word, null included, fails, and so holds back the interstitial if it stands at
        // the top level.
        if (how is not ("and" or "or")) return false;
        var results = (members ?? []).OfType<T>().Select(check).ToList();
        // Null members are skipped; with nothing left, "and" passes and "or" fails.
        return how == "and" ? !results.Contains(false) : results.Contains(true);
    }

    static List<string?> DefaultMinTimePlacements(Rule rule)
    {
        List<string?> placements = [];
        if (rule.ResetTimerAfterInterstitial) placements.Add(AnyInterstitial);
        if (rule.ResetTimerAfterRewardedVideo) placements.Add(AnyRewardedVideo);
        return placements;
    }

    /// <summary>
    /// A placement without frequency rules passes.
    /// </summary>
    bool CheckFrequencyRestrictions(string placement) =>
        ConfigOf(placement)?.Restrictions?.FrequencyRestrictions is not { } rules || Join(rules.Operator, rules.Groups, CheckGroupRules);

    bool CheckGroupRules(Group group)
    {
        var passed = Join(group.Operator, group.Rules, CheckRule);
        Log.Logger.Info?.Log($"[RORIDU][Ads] Group \"{group.Operator}\" -> {passed}");
        return passed;
    }

    /// <summary>
    /// A rule of an unknown type passes, which is enough to let a whole "or" group pass.
    /// </summary>
    bool CheckRule(Rule rule) => rule.Type switch
    {
        RuleTypeTimeBased => CheckTimeBasedRule(rule),
        RuleTypeCustom => CheckCustomRule(rule),
        _ => true,
    };

    bool CheckTimeBasedRule(Rule rule)
    {
        // The default is stored in the rule, so it is worked out once per loaded configuration. If
        // the list is empty, no ad matches, the elapsed time is infinite and any finite cooldown
        // has passed.
        var placements = rule.MinTimePlacements ??= DefaultMinTimePlacements(rule);
        var elapsed = TimeFrom(placements, rule.TimerCountsInBackground);
        var cooldown = CooldownTimeBeforeInterstitial(rule, interstitialShownCount);
        // Strictly more: with a cooldown of 30, exactly 30 seconds still blocks.
        var passed = elapsed > cooldown;
        Log.Logger.Info?.Log(
            $"[RORIDU][Ads] Checking time based rule [{string.Join(',', placements)}]: " +
            $"{elapsed} > {cooldown} ({NetworkThatShowedLastImpression ?? "none"}) -> {passed}");
        return passed;
    }

    bool CheckCustomRule(Rule rule)
    {
        var (key, least) = (rule.Key, rule.MinCountBetweenInterstitials);
        if (!adManager.CustomCounters.TryGetCustomCounter(key, out var counter)) return Pass("No counter exists with such name");
        var value = counter.CurrentValue;
        if (value is not int current) return Pass($"Current value type {TypeOf(value)} instead of integer");
        if (counter.CachedValue is not int cached) return Pass($"Cached value type {TypeOf(counter.CachedValue)} instead of integer");
        // Reaching the minimum is enough: from a cached 3 to a current 5 passes a minimum of 2.
        // The subtraction is done in long because the difference of two ints can overflow an int.
        var passed = (long)current - cached >= least;
        Log.Logger.Info?.Log($"[RORIDU][Ads] Checking custom counter rule \"{key}\": {current} - {cached} > {least} -> {passed}");
        return passed;

        bool Pass(string problem) => PassWithWarning("Checking", key, problem);
    }
}

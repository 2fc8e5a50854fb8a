/*
 * Shows interstitials and rewarded videos, and now and then two interstitials as a pair that
 * counts as one show. Call logs the attempt and turns it away if no loaded unit is at hand;
 * otherwise Begin runs the format's preparation and shows the unit with a callback. The
 * preparation returns the step that follows the ad: Finish, or ShowSecondInterstitial, which goes
 * through ShowInterstitialInternal again with the same AdShow. Finish tells the observers and
 * completes the task that the caller was given, so for a pair that task ends with the second ad.
 */
using System.Globalization;
using KestRune;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <content>A show from its beginning to its end. Once it has been announced it ends exactly once, whatever goes wrong.</content>
public partial class AdManager
{
    /// <summary>For each placement, the single interstitials that are still to come before a pair.</summary>
    readonly Dictionary<string, int> impressionsBeforeBackToBack = [];

    /// <summary>
    /// Raised for each ad, so twice for a pair, while AdWasShown comes once with both ads.
    /// </summary>
    public event Action<AdWillBeShownEventArgs>? AdWillBeShown;

    public event Action<AdWillBeShownEventArgs>? InterstitialWillBeShown;

    public event Action<AdWillBeShownEventArgs>? RewardedVideoWillBeShown;

    /// <summary>
    /// Comes at the end of a show that failed as well, but not for an attempt that Call refused.
    /// </summary>
    public event Action<AdWasShownEventArgs>? AdWasShown;

    public event Action<AdWasShownEventArgs>? InterstitialWasShown;

    public event Action<AdWasShownEventArgs>? RewardedVideoWasShown;

    public bool IsShowingAd { get; private set; }

    protected DateTime InterstitialShownTime { get; private set; }

    protected DateTime RewardedShownTime { get; private set; }

    /// <summary>The values that all events of the current show carry.</summary>
    protected Dictionary<string, object?> InterstitialCustomAnalyticsParams { get; private set; } = [];

    /// <inheritdoc cref="InterstitialCustomAnalyticsParams"/>
    protected Dictionary<string, object?> RewardedCustomAnalyticsParams { get; private set; } = [];

    static string CrashTimestamp => Game.Clock.UtcNow.ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture);

    /// <param name="opportunity">Its first candidate is shown, if that is loaded.</param>
    /// <param name="show">For the second of a pair, the show that the first one began.</param>
    internal AdShowResult ShowInterstitialInternal(AdOpportunity opportunity, AdShow? show = null)
    {
        var (format, placement) = (AdFormat.Interstitial, opportunity.Placement);
        // Replaced for each attempt, even one that is refused below, and again for the second of a
        // pair. The unit's handlers log from here.
        InterstitialCustomAnalyticsParams = opportunity.CustomAnalyticsParams;
        if (Call(opportunity, format, ++Stats.InterstitialShowCount, RequestInterstitial) is not { } unit) return AdShowResult.Fail;

        show ??= new AdShow(format, placement);
        return Begin(show, unit, () =>
        {
            Announce(opportunity, format, unit, InterstitialWillBeShown);
            InterstitialShownTime = Game.Clock.UtcNow;
            Stats.InterstitialShowSuccessCount++;
            ListenToInterstitial(unit);
            // Does nothing if the placement has a counter already, so a changed frequency waits
            // until a pair renews the counter.
            impressionsBeforeBackToBack.TryAdd(placement, BackToBackFrequency(placement));
            Log.Info($"[RORIDU][Ads] Back to back interstitial counter is {impressionsBeforeBackToBack[placement]}");
            // With a frequency of 2 the counter reads 2, 1 and 0 at three shows in a row, and the
            // third becomes a pair. This unit is still loaded and counts as one of the two. If no
            // second one is loaded, the counter stays at 0 and the next show tries again. A
            // frequency below zero never gets to 0.
            var pair = impressionsBeforeBackToBack[placement] == 0 && opportunity.AdUnits!.Count(candidate => candidate.IsLoaded) >= 2;
            AdsConfigManager.InterstitialWillBeShown(unit.AdUnitId, placement);
            return pair ? ShowSecondInterstitial : Finish;
        });
    }

    internal AdShowResult ShowRewardedVideoInternal(AdOpportunity opportunity)
    {
        var format = AdFormat.Rewarded;
        RewardedCustomAnalyticsParams = opportunity.CustomAnalyticsParams;
        if (Call(opportunity, format, ++Stats.RewardedShowCount, RequestRewardedVideo) is not { } unit) return AdShowResult.Fail;

        return Begin(new AdShow(format, opportunity.Placement), unit, () =>
        {
            Announce(opportunity, format, unit, RewardedVideoWillBeShown);
            RewardedShownTime = Game.Clock.UtcNow;
            Stats.RewardedShowSuccessCount++;
            ListenToRewarded(unit);
            return Finish;
        });
    }

    /// <summary>Reports the attempt, and returns the unit to show; null when there is none.</summary>
    IAdUnit? Call(AdOpportunity opportunity, AdFormat format, int count, Action request)
    {
        var unit = opportunity.AdUnit;
        // The count covers refused attempts too, as the callers raise it first. Announce reads it
        // back out of the opportunity's parameters, so the merge has to reach those.
        var payload = opportunity.CustomAnalyticsParams
            .Merge(new() { ["count"] = count, ["placement"] = opportunity.Placement, ["funnel_id"] = unit?.FunnelId });
        LogCopy(format.Call, payload);
        if (!Initialized)
        {
            LogCopy(format.NotInitialized, payload);
            Refuse(format.ShowOperation, "Not initialized");
            return null;
        }

        if (unit is { IsLoaded: true }) return unit;
        LogCopy(unit is { IsLoading: true } ? format.StillLoading : format.NoAdToShow, payload);
        request();
        Refuse(format.ShowOperation, NoAdToShow);
        return null;
    }

    /// <param name="show">The show, to which the unit's ad is added.</param>
    /// <param name="unit">A unit whose ad is loaded.</param>
    /// <param name="prepare">Announces the ad, and says what is to happen when it has ended.</param>
    AdShowResult Begin(AdShow show, IAdUnit unit, Func<Action<AdShow, bool>> prepare)
    {
        var ad = unit.AdInfo;
        show.Ads.Add(ad);
        var ended = false;
        try
        {
            var next = prepare();
            Log.Logger.Info?.Log($"[RORIDU][Ads] Show adunit {unit}");
            unit.Show(result => End(next, result));
            return new AdShowResult { WasShown = true, AdInfo = ad, Ads = show.Ads, Task = show.Completion.Task };
        }
        catch (Exception error)
        {
            Game.Journal.Exception(error);
            // Observers may have been told that an ad is coming, so the show is ended for them
            // too. If the callback has already come, this does nothing.
            End(Finish, false);
            return AdShowResult.Fail;
        }

        // A provider that calls back twice must not end the show that has begun meanwhile.
        void End(Action<AdShow, bool> next, bool result)
        {
            if (ended) return;
            ended = true;
            next(show, result);
        }
    }

    void Announce(AdOpportunity opportunity, AdFormat format, IAdUnit unit, Action<AdWillBeShownEventArgs>? observersOfFormat)
    {
        (AdWillBeShown + observersOfFormat)?.SafeInvoke(new AdWillBeShownEventArgs(opportunity.Placement));
        var payload = AnalyticsHelper.SetAdUnitAnalyticsPayload(opportunity.CustomAnalyticsParams, unit);
        var cached = opportunity.AdUnits!.Where(candidate => candidate.IsLoaded).Select(candidate => new Dictionary<string, object?>
        {
            ["adunit"] = candidate.AdInfo.AdUnitId,
            ["ad_slot_id"] = candidate.AdSlotId,
            ["network"] = candidate.AdInfo.NetworkName,
            ["revenue"] = candidate.AdInfo.DecimalRevenue,
            ["ranking_revenue"] = candidate.RankingRevenue,
        });
        AnalyticsHelper.LogEvent(
            format.Cached, new() { ["count"] = payload["count"], ["funnel_id"] = unit.FunnelId, ["cached_adunits"] = cached.ToList() });
        LogCopy(format.CallSuccess, payload);
        Proxy.SetCrashMetadata("ad_type", format.Name);
        Proxy.SetCrashMetadata($"{format.Name}_ts", CrashTimestamp);
        Proxy.SetCrashMetadata("network", unit.AdInfo.NetworkName);
        Proxy.SetCrashMetadata("creative_id", unit.AdInfo.CreativeId);
        // Set last, so observers of a single show's announcement still see false. Finish clears it
        // after its own observers have run.
        IsShowingAd = true;
    }

    void ShowSecondInterstitial(AdShow show, bool firstResult)
    {
        Log.Info($"[RORIDU][Ads] Only first interstitial finished with result {firstResult}");
        // Finish combines this with the second result: one good ad is enough for the pair to
        // succeed.
        show.Succeeded = firstResult;

        // The end of the pair takes one off again.
        var frequency = BackToBackFrequency(show.Placement);
        // For a frequency of 0 this stores 1: the second ad then sees 1 and does not begin a pair
        // of its own, and Finish brings the counter back to 0.
        impressionsBeforeBackToBack[show.Placement] = frequency >= 0 ? frequency + 1 : frequency;
        Guarded(() => ShowInterstitialInternal(CreateInterstitialAdOpportunity(show.Placement), show));
        // Begin adds the ad to the show before anything can fail there, and from then on sees to
        // the end itself. A count of 1 means that the second ad never got that far, so the show
        // must be ended here.
        if (show.Ads.Count == 1) Finish(show, firstResult);
    }

    void Finish(AdShow show, bool result)
    {
        Log.Info($"[RORIDU][Ads] {show.Format.ShowOperation} finished with result: {result}");
        var interstitial = show.Format == AdFormat.Interstitial;
        if (interstitial && impressionsBeforeBackToBack.GetValueOrDefault(show.Placement) > 0) impressionsBeforeBackToBack[show.Placement]--;
        ActionExtensions.SafeInvoke(() => Proxy.SetCrashMetadata("successful_creative_id", show.Ads[^1].CreativeId));
        var observers = AdWasShown + (interstitial ? InterstitialWasShown : RewardedVideoWasShown);
        observers?.SafeInvoke(new AdWasShownEventArgs(show.Placement, show.Ads));
        IsShowingAd = false;
        // Completed last, so that whoever awaits the task finds the counter lowered and the
        // observers told.
        show.Completion.Complete(result || show.Succeeded);
    }

    int BackToBackFrequency(string placement) => AdsConfigManager.ConfigOf(placement)?.BackToBackFrequency ?? -1;
}

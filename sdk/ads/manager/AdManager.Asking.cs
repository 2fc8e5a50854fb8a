/*
 * Takes the game's requests for interstitials and rewarded videos, either to show at once or as a
 * wrapper to show later. Each request counts an opportunity and ranks the candidates before the
 * remaining checks. Interstitials must also pass the controller's rules, while rewarded videos
 * skip them. A refusal is logged and comes back as Fail, or as null in place of a wrapper.
 */
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <content>The ways to ask for an ad, and what is checked before one is shown.</content>
public partial class AdManager
{
    const string AlreadyShowing = "Already showing an ad";
    const string RulesRefused = "ShouldShowForPlacement returned false";
    const string NoAdToShow = "No ad to show";

    public virtual AdShowResult ShowInterstitial(string placement) => ShowInterstitial(new InterstitialPlacement(placement));

    public virtual AdShowResult ShowInterstitial(InterstitialPlacement placement) => ShowInterstitial(placement, null);

    /// <summary>The same with a given unit in place of the best one. The rules are still checked against the best one.</summary>
    public AdShowResult ShowInterstitial(InterstitialPlacement placement, IAdUnit? overrideAdUnit) => Guarded(() =>
    {
        Log.Info($"[RORIDU][Ads] ShowInterstitial({placement.Id})");
        // Checked before the opportunity is created, so a request at a disabled placement is not
        // counted.
        if (!InterstitialController.PlacementEnabled(placement)) return Refuse(nameof(ShowInterstitial), "Placement is not enabled");
        var opportunity = CreateInterstitialAdOpportunity(placement.Id);
        // Comes after the counting but before the rules: a request during another ad counts as an
        // opportunity, yet leaves the rules' own counters alone.
        if (IsShowingAd) return Refuse(nameof(ShowInterstitial), AlreadyShowing);
        if (!InterstitialController.ShouldShow(opportunity)) return Refuse(nameof(ShowInterstitial), RulesRefused);
        return ShowInterstitialInternal(opportunity.For(overrideAdUnit));
    });

    public virtual AdShowResult ShowRewardedVideo(string placement) => ShowRewardedVideo(new RewardedVideoPlacement(placement));

    public virtual AdShowResult ShowRewardedVideo(RewardedVideoPlacement placement) => ShowRewardedVideo(placement, null);

    /// <summary>The same with a given unit in place of the best one.</summary>
    public AdShowResult ShowRewardedVideo(RewardedVideoPlacement placement, IAdUnit? overrideAdUnit) => Guarded(() =>
    {
        Log.Info($"[RORIDU][Ads] ShowRewardedVideo({placement.Id})");
        // Counted even when another ad is showing and the request is refused on the next line.
        var opportunity = CreateRewardedAdOpportunity(placement.Id);
        return IsShowingAd ? Refuse(nameof(ShowRewardedVideo), AlreadyShowing) : ShowRewardedVideoInternal(opportunity.For(overrideAdUnit));
    });

    public IDelayedAdWrapper? TryGetDelayedInterstitialWrapper(string placement) => TryGetDelayedInterstitialWrapper(placement, null);

    public IDelayedAdWrapper? TryGetDelayedInterstitialWrapper(string placement, IAdUnit? overrideAdUnit)
    {
        Log.Info($"[RORIDU][Ads] TryGetDelayedInterstitialWrapper({placement})");
        // The given unit is put in before the rules are asked, so they see it here, unlike in
        // ShowInterstitial.
        var opportunity = CreateInterstitialAdOpportunity(placement).For(overrideAdUnit);

        // The rules count and report each time they are asked, so they are asked also when nothing is loaded.
        var allowed = InterstitialController.ShouldShow(opportunity);
        // A missing ad is named before a refusal by the rules: with nothing loaded and the rules
        // against it, the log says "No ad to show".
        var objection = !HasCachedInterstitial ? NoAdToShow : allowed ? null : RulesRefused;
        return HandOut(new DelayedInterstitialWrapper(this, opportunity), nameof(TryGetDelayedInterstitialWrapper), objection);
    }

    public IDelayedAdWrapper? TryGetDelayedRewardedWrapper(string placement) => TryGetDelayedRewardedWrapper(placement, null);

    /// <summary>
    /// No rules are asked here; only a loaded rewarded video is needed. Like its interstitial
    /// counterpart it runs outside Guarded, so an exception reaches the caller.
    /// </summary>
    public IDelayedAdWrapper? TryGetDelayedRewardedWrapper(string placement, IAdUnit? overrideAdUnit)
    {
        Log.Info($"[RORIDU][Ads] TryGetDelayedRewardedWrapper({placement})");
        var wrapper = new DelayedRewardedWrapper(this, CreateRewardedAdOpportunity(placement).For(overrideAdUnit));
        return HandOut(wrapper, nameof(TryGetDelayedRewardedWrapper), HasCachedRewardedVideo ? null : NoAdToShow);
    }

    /// <summary>
    /// A null objection means success. The wrapper is already built by then and is simply dropped
    /// when there is an objection.
    /// </summary>
    static IDelayedAdWrapper? HandOut(IDelayedAdWrapper wrapper, string operation, string? objection)
    {
        if (objection == null) Log.Info($"[RORIDU][Ads] {operation} completed successfully");
        else Refuse(operation, objection);
        return objection == null ? wrapper : null;
    }

    /// <summary>
    /// Returns Fail so that callers can log and leave in one expression; HandOut uses it for the
    /// log alone.
    /// </summary>
    static AdShowResult Refuse(string operation, string reason)
    {
        Log.Warning($"[RORIDU][Ads] {operation} failed. Reason: {reason}");
        return AdShowResult.Fail;
    }

    /// <summary>
    /// Turns an exception from any step of showing into a journal entry and Fail, so the game's own
    /// flow goes on.
    /// </summary>
    static AdShowResult Guarded(Func<AdShowResult> show)
    {
        try
        {
            return show();
        }
        catch (Exception error)
        {
            Game.Journal.Exception(error);
            return AdShowResult.Fail;
        }
    }

    /// <summary>
    /// Interstitials and rewarded videos have separate counters, raised before selection, so a
    /// request counts even when no candidate is found.
    /// </summary>
    AdOpportunity CreateInterstitialAdOpportunity(string placement)
    {
        Stats.IncrementInterstitialOpportunityCount();
        return CreateAdOpportunity(placement, SelectInterstitialAdUnit);
    }

    AdOpportunity CreateRewardedAdOpportunity(string placement)
    {
        Stats.IncrementRewardedVideoOpportunityCount();
        return CreateAdOpportunity(placement, SelectRewardedVideoAdUnit);
    }

    AdOpportunity CreateAdOpportunity(string placement, Func<Dictionary<string, object?>, bool, List<IAdUnit>?> select)
    {
        // The same map goes to the selection and then into the opportunity, so whatever the
        // selection writes there travels with the request.
        Dictionary<string, object?> analyticsParams = [];
        var candidates = select(analyticsParams, true);
        CheckIfAdsExpired();
        return new AdOpportunity(placement, analyticsParams, candidates);
    }
}

/*
 * Runs interstitials and rewarded videos through the MaxSdk. Init attaches the handlers, sets the
 * parameters that belong before the start, starts the SDK and waits for its event or for
 * LongestStart, whichever comes first. After that, each request sets its floor and retry
 * parameters and then loads through the LoadWatch of its ad type, while each show stores its
 * callback before the SDK is called. Requests made before the SDK has reported its start are
 * failed at once. Ad units are taken from the configured slots whose mediation equals Name.
 */
using System.Globalization;
using Engine;
using Kestrune.Logging;
using Platform;

namespace Kestrune.Ads;

/// <summary>The usual primary provider: interstitials, rewarded videos and the banner come through the mediation.</summary>
public sealed partial class MAXAdProvider : AdProvider
{
    const string MaxClipsToBoundsKey = "clips_to_bounds";
    const string MaxCpmFloorKey = "gY4As";
    const string MaxDisableAutoRetriesKey = "disable_auto_retries";
    const string Prefix = "[RORIDU][Ads][MAX]";

    /// <summary>The other providers start after this one, and should not wait for ever.</summary>
    static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(20);

    readonly MaxSdk sdk = MaxSdk.Instance;
    /// <summary>
    /// Completed only by the SDK's own event, never by the timeout in Init.
    /// </summary>
    readonly Completion<bool> initTCS = new();
    readonly ILogger logger = Log.Logger;
    readonly ShowCallback interstitialCallback = new();
    readonly ShowCallback rewardedVideoCallback = new();
    readonly LoadWatch interstitialLoads;
    readonly LoadWatch rewardedLoads;
    MAXAmazonHelper amazon = null!;

    public MAXAdProvider() => (interstitialLoads, rewardedLoads) = (LoadWatch.OfInterstitials(this), LoadWatch.OfRewardedVideos(this));

    public override string Name => "max";

    /// <summary>
    /// Not the same as Initialized: after a timeout that one is true while this stays false until
    /// the late event arrives.
    /// </summary>
    bool SdkHasStarted => initTCS.Task.IsCompleted;

    public override async Task Init(AdManager adManager)
    {
        await base.Init(adManager);
        logger.Info?.Log($"{Prefix} Init");
        // Attached before InitializeSdk, so that a quick start cannot be missed. The assignment
        // also yields the true that completes the task.
        sdk.OnSdkInitializedEvent += () => initTCS.Complete(Initialized = true);
        DisableSequentialLoadingForAdUnits();
        Subscribe();
        amazon = new MAXAmazonHelper(adManager);
        amazon.Init(adManager.DebugLogsEnabled);
        sdk.SetUserId(proxy.AppInfo.GameServerExternalId);
        if (adManager.DebugLogsEnabled) sdk.SetVerboseLogging(true);
        sdk.SetMuted(true);
        // The parameters, subscriptions and user id above are set before this call, so that they
        // are in place when the SDK starts. Null is passed when selective init is off.
        sdk.InitializeSdk(AdUnitsToInit());
        // A silent SDK holds up the caller for LongestStart at most. The event handler stays
        // attached, so a late start still opens the way for requests.
        await Waits.FirstOf(initTCS.Task, RunningGame.Current.Clock.DelayAwake(LongestStart));
        if (SdkHasStarted) return;
        logger.Warning?.Log($"{Prefix} Not initialized after {LongestStart.TotalSeconds} seconds; the other providers go on");

        // Otherwise its ad units would drop their requests without a word, and their slots would never ask again.
        Initialized = true;
    }

    public override void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings)
    {
        if (IsTooEarly(interstitialLoads, adUnitId)) return;
        // Interstitials retry by default, rewarded videos do not; both defaults also apply when
        // there are no settings.
        var retry = settings?.Get("retry_enabled", true) ?? true;
        logger.Info?.Log($"{Prefix} Request interstitial \"{adUnitId}\" cpm: {cpmFloor} autoretry: {retry}");
        // Set before the load begins, so that this request already carries its own floor and retry
        // choice.
        SetRequestParameters(sdk.SetInterstitialExtraParameter, adUnitId, cpmFloor, retry);
        interstitialLoads.Run(adUnitId, () => sdk.LoadInterstitial(adUnitId));
        amazon.LoadInterstitial(adUnitId);
    }

    public override void RequestRewardedVideo(string adUnitId, float cpmFloor, IAdUnitSettings? settings)
    {
        if (IsTooEarly(rewardedLoads, adUnitId)) return;
        var retry = settings?.Get("retry_enabled", false) ?? false;
        logger.Info?.Log($"{Prefix} Request rewarded video \"{adUnitId}\" cpm: {cpmFloor} autoretry: {retry}");
        SetRequestParameters(sdk.SetRewardedAdExtraParameter, adUnitId, cpmFloor, retry);
        rewardedLoads.Run(adUnitId, () => sdk.LoadRewardedAd(adUnitId));
    }

    public override void ShowInterstitial(string adUnitId, Action callback)
    {
        logger.Info?.Log($"{Prefix} Show interstitial \"{adUnitId}\"");
        // Stored before the SDK is asked, so that an event raised during the show finds its
        // callback.
        interstitialCallback.Begin(callback);
        sdk.ShowInterstitial(adUnitId);
    }

    public override void ShowRewardedVideo(string adUnitId, Action<bool> callback)
    {
        logger.Info?.Log($"{Prefix} Show rewarded video \"{adUnitId}\"");
        rewardedVideoCallback.Begin(callback);
        sdk.ShowRewardedAd(adUnitId);
    }

    public override void CheckIfInterstitialExpired(string adUnitId, InterstitialAdUnit adUnit)
    {
        // Only a unit that is marked loaded while the SDK has no ad ready counts as expired.
        // Clearing the mark before the event lets handlers see the new state, and keeps the next
        // check from reporting the same ad again.
        if (!adUnit.IsLoaded || sdk.IsInterstitialReady(adUnitId)) return;
        adUnit.IsLoaded = false;
        InterstitialAdExpired?.Invoke(adUnitId);
    }

    public override void CheckIfRewardedVideoExpired(string adUnitId, RewardedVideoAdUnit adUnit)
    {
        if (!adUnit.IsLoaded || sdk.IsRewardedAdReady(adUnitId)) return;
        adUnit.IsLoaded = false;
        RewardedAdExpired?.Invoke(adUnitId);
    }

    public override void ShowMediationDebugger() => sdk.ShowMediationDebugger();

    /// <summary>
    /// The SDK's key switches retries off, so the flag is turned round: retry true is sent as
    /// "false".
    /// </summary>
    static void SetRequestParameters(Action<string, string, string> set, string adUnitId, float cpmFloor, bool retry)
    {
        SetFloor(set, adUnitId, cpmFloor);
        set(adUnitId, MaxDisableAutoRetriesKey, retry ? "false" : "true");
    }

    static void SetFloor(Action<string, string, string> set, string adUnitId, float cpmFloor)
    {
        // A floor of 0 is sent, a negative one sets nothing. The invariant culture keeps 1.5 as
        // "1.5" on devices that would write "1,5".
        if (cpmFloor >= 0) set(adUnitId, MaxCpmFloorKey, cpmFloor.ToString(CultureInfo.InvariantCulture));
    }

    // A value that is no bool would otherwise end the start of all ads.
    static bool LoadsInSequence(AdUnitData unit)
    {
        // Assigned only when the value could be read, so a failed read leaves the unit loading in
        // sequence.
        var inSequence = true;
        Guard.Run(() => inSequence = unit.GetCustomData("sequential_loading_enabled", true));
        return inSequence;
    }

    /// <summary>A request before the mediation has started fails, so that its slot goes on to the next unit and tries again later.</summary>
    bool IsTooEarly(LoadWatch loads, string adUnitId)
    {
        // Asks for the real start and not for Initialized, which is also true after a mere
        // timeout.
        if (SdkHasStarted) return false;
        loads.Fail(adUnitId, "The mediation has not started");
        return true;
    }

    string[]? AdUnitsToInit()
    {
        // Missing settings count as disabled too.
        if (AdsConfig.MAXSettings?.SelectiveInit != true)
        {
            logger.Info?.Log($"{Prefix} Selective init disabled");
            return null;
        }

        // The banner is no part of the slots and is appended here. Null and empty ids are dropped:
        // "a", null, "" and banner "b" give ["a", "b"].
        string[] ids = [.. ConfiguredAdUnits().Select(unit => unit.AdUnitId).Append(BannerID).OfType<string>().Where(id => id != "")];
        logger.Info?.Log($"{Prefix} Selective init adunits: [{string.Join(',', ids)}]");
        return ids;
    }

    void DisableSequentialLoadingForAdUnits()
    {
        var units = ConfiguredAdUnits().Where(unit => !LoadsInSequence(unit));
        var ids = string.Join(',', units.Select(unit => unit.AdUnitId));
        // With no such unit the parameter is left unset instead of being set to an empty list.
        if (ids != "") sdk.SetExtraParameter("disable_b2b_ad_unit_ids", ids);
        logger.Info?.Log($"{Prefix} Disabled sequential loading for adunits: [{ids}]");
    }

    /// <summary>
    /// A missing slot list, slot, unit list or entry simply adds nothing. The mediation must match
    /// "max" exactly, case included.
    /// </summary>
    IEnumerable<AdUnitData> ConfiguredAdUnits() =>
        from slots in new[] { AdsConfig.InterstitialAdSlots, AdsConfig.RewardedAdSlots }
        from slot in slots?.AdSlots ?? []
        from entry in slot.Value?.AdUnits ?? []
        where entry?.AdUnit?.Mediation == Name
        select entry.AdUnit;
}

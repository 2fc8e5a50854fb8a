/*
 * Plays ads as screens inside the game, with one interstitial and one rewarded unit that Init
 * creates. A load raises the loaded notice; a show opens a FakeAdScreen, whose last callback
 * finishes the stored answer and requests the next ad. Requests are answered while AutoLoad is on,
 * and the Load methods work without it. Expiry takes two steps: a flag is set from outside, and
 * CheckIfAdsExpired acts on it.
 */
using Engine;
using Kestrune.Logging;

namespace Kestrune.Ads.Fake;

/// <summary>Lets testers go through every ad of the game without a network: each is a screen that names its type and placement.</summary>
public sealed class FakeAdProvider : AdProvider
{
    public const string EnabledPrefsKey = "KRN_AdManager_FakeAds_Enabled";

    const bool EnabledByDefault = false;
    const string AutoLoadPrefsKey = "KRN_AdManager_FakeAds_AutoLoad";
    const string FakeInterstitialAdUnit = "fake_interstitial_adunit";
    const string FakeRewardedAdUnit = "fake_rewarded_adunit";
    const string FakeInterstitialCreative = "fake_interstitial_creative";
    const string FakeRewardedCreative = "fake_rewarded_creative";
    const string Prefix = "[RORIDU][Ads][Fake]";

    readonly ILogger logger = Log.Logger;
    readonly ShowCallback interstitialCallback = new();
    readonly ShowCallback rewardedCallback = new();
    /// <summary>
    /// Appears on the fake ad as long as no show was announced; after that the last announced
    /// placement stands here.
    /// </summary>
    string? currentInterstitialPlacement = "No Data";
    string? currentRewardedPlacement = "No Data";

    public override string Name => "fake";

    /// <summary>
    /// Null until Init has run, so loading an ad or switching AutoLoad on has to wait for it.
    /// </summary>
    public InterstitialAdUnit InterstitialAdUnit { get; private set; } = null!;

    public RewardedVideoAdUnit RewardedVideoAdUnit { get; private set; } = null!;

    /// <summary>The ad expires at the next check that finds it loaded.</summary>
    public bool IsInterstitialExpired { get; set; }

    /// <inheritdoc cref="IsInterstitialExpired"/>
    public bool IsRewardedVideoExpired { get; set; }

    public bool IsAllowed => proxy.AppInfo.DebugMode;

    public bool IsEnabled
    {
        get => Settings.GetInt(EnabledPrefsKey, EnabledByDefault ? 1 : 0) == 1;
        set => Settings.SetInt(EnabledPrefsKey, value ? 1 : 0);
    }

    /// <summary>Without it no request is answered, and a tester loads each ad by hand.</summary>
    public bool AutoLoad
    {
        // Nothing stored means on, unlike IsEnabled, which starts off.
        get => Settings.GetInt(AutoLoadPrefsKey, 1) == 1;
        set
        {
            Settings.SetInt(AutoLoadPrefsKey, value ? 1 : 0);
            // Requests made while it was off went unanswered, so switching on loads what is
            // missing.
            if (!value) return;
            LoadInterstitial();
            LoadRewardedVideo();
        }
    }

    static StoredSettings Settings => RunningGame.Current.Settings;

    /// <summary>
    /// Each read makes a new object, so a change that a listener makes to one does not reach the
    /// next notice.
    /// </summary>
    AdInfo InterstitialInfo => new() { AdUnitId = FakeInterstitialAdUnit, NetworkName = Name, CreativeId = FakeInterstitialCreative };

    AdInfo RewardedInfo => new() { AdUnitId = FakeRewardedAdUnit, NetworkName = Name, CreativeId = FakeRewardedCreative };

    public override async Task Init(AdManager adManager)
    {
        await base.Init(adManager);
        // Any non-empty value switches the stored setting on; without the argument the stored
        // choice stands.
        if (!string.IsNullOrEmpty(CommandLineArguments.Get("fakeads"))) IsEnabled = true;
        // The casts demand that the inherited factories return these very types. With AutoLoad on,
        // the units start out loaded, without a loaded notice.
        InterstitialAdUnit = (InterstitialAdUnit)CreateUnit(GetInterstitialAdUnit, FakeInterstitialAdUnit);
        (InterstitialAdUnit.IsLoaded, InterstitialAdUnit.AdInfo) = (AutoLoad, InterstitialInfo);
        RewardedVideoAdUnit = (RewardedVideoAdUnit)CreateUnit(GetRewardedVideoAdUnit, FakeRewardedAdUnit);
        (RewardedVideoAdUnit.IsLoaded, RewardedVideoAdUnit.AdInfo) = (AutoLoad, RewardedInfo);
        // The show methods receive an ad unit id but no placement, so it is noted here from the
        // announcement.
        adManager.InterstitialWillBeShown += show => currentInterstitialPlacement = show.Placement;
        adManager.RewardedVideoWillBeShown += show => currentRewardedPlacement = show.Placement;
        // Comes last, when both units exist.
        Initialized = true;
    }

    public override void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings)
    {
        if (AutoLoad) LoadInterstitial();
    }

    public override void RequestRewardedVideo(string adUnitId, float cpmFloor, IAdUnitSettings? settings)
    {
        if (AutoLoad) LoadRewardedVideo();
    }

    public void LoadInterstitial()
    {
        // A loaded unit is left alone, so a repeated request raises no second notice.
        if (InterstitialAdUnit.IsLoaded) logger.Info?.Log($"{Prefix} Interstitial adunit is already loaded");
        else Load(InterstitialAdUnit, InterstitialAdLoaded, InterstitialInfo);
    }

    public void LoadRewardedVideo()
    {
        if (RewardedVideoAdUnit.IsLoaded) logger.Info?.Log($"{Prefix} Rewarded video adunit is already loaded");
        else Load(RewardedVideoAdUnit, RewardedAdLoaded, RewardedInfo);
    }

    public override void ShowInterstitial(string adUnitId, Action callback)
    {
        InterstitialAdShown?.Invoke(InterstitialInfo);
        // Stored before the screen is created, because the screen's callback finishes it.
        interstitialCallback.Begin(callback);
        FakeAdScreen.Create().SetupForInterstitial(currentInterstitialPlacement, () => InterstitialAdClicked?.Invoke(InterstitialInfo), () =>
        {
            interstitialCallback.FinishAfter(() => InterstitialAdHidden?.Invoke(InterstitialInfo));
            // Leads to a load if AutoLoad is on and the unit no longer counts as loaded.
            RequestInterstitial(FakeInterstitialAdUnit, 0, null);
        });
    }

    public override void ShowRewardedVideo(string adUnitId, Action<bool> callback)
    {
        RewardedAdShown?.Invoke(RewardedInfo);
        rewardedCallback.Begin(callback);
        FakeAdScreen.Create().SetupForRewardedVideo(currentRewardedPlacement, () => RewardedAdClicked?.Invoke(RewardedInfo), rewarded =>
        {
            // Set before the finish, so that the result is in place when the caller is answered.
            rewardedCallback.Result = rewarded;
            rewardedCallback.FinishAfter(() => RewardedAdHidden?.Invoke(RewardedInfo));
            RequestRewardedVideo(FakeRewardedAdUnit, 0, null);
        });
    }

    public void CheckIfAdsExpired()
    {
        if (IsInterstitialExpired && InterstitialAdUnit.IsLoaded)
        {
            // Both are cleared before the listeners run, so a check made from there does not
            // expire the same ad twice.
            InterstitialAdUnit.IsLoaded = IsInterstitialExpired = false;
            Expire("Interstitial", FakeInterstitialAdUnit, InterstitialAdExpired, RequestInterstitial);
        }

        if (IsRewardedVideoExpired && RewardedVideoAdUnit.IsLoaded)
        {
            RewardedVideoAdUnit.IsLoaded = IsRewardedVideoExpired = false;
            Expire("Rewarded Video", FakeRewardedAdUnit, RewardedAdExpired, RequestRewardedVideo);
        }
    }

    // No request has set the start time, from which the load's event counts.
    static void Load(FullScreenAdUnit unit, Action<AdInfo>? listeners, AdInfo ad)
    {
        unit.RequestStartedTime = RunningGame.Current.Clock.UtcNow;
        // Just the notice is raised; this method leaves IsLoaded as it was.
        listeners?.Invoke(ad);
    }

    static IEnumerator<Wait?> Delay(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    static IAdUnit CreateUnit(Func<string, string, IAdUnitSettings, IAdUnit> create, string id)
    {
        var unit = create(id, "default", new AdUnitSettings(() => id));
        unit.CpmFloorProvider = new CpmFloorProvider(unit);
        unit.RequestSlotId = new AdStats.RequestSlotId();
        return unit;
    }

    void Expire(string format, string id, Action<string>? listeners, Action<string, float, IAdUnitSettings?> request)
    {
        logger.Info?.Log($"{Prefix} {format} adunit \"{id}\" has expired");
        listeners?.Invoke(id);
        // AutoLoad is read when the request runs, a second later. If it is off by then, the unit
        // stays empty until a tester loads it or switches AutoLoad on.
        adManager.RoutineHelper.StartRoutine(Delay(1, () => request(id, 0, null)));
    }
}

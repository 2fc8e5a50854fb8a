/*
 * Imitates an ad provider under the control of a test. Requests just remember the ad unit id; the
 * test then loads through the Debug operations, which store the ad's info in the Script of the
 * format. A show lets that Script raise its notices at once, and AnswerAtTheEnd calls the caller
 * back afterwards. Both formats share the set of ids to expire, from which Expire removes an id
 * when it acts on it.
 */
using Engine;

namespace Kestrune.Ads;

/// <summary>A provider that shows nothing and answers no request by itself: a test says, through the "Debug" operations, what happens.</summary>
public sealed partial class DummyAdProvider(string name = "dummy", bool enableInitDelay = true) : AdProvider
{
    public const string InterstitialAdUnit = "dummy_interstitial";
    public const string RewardedVideoAdUnit = "dummy_rewarded";

    static readonly PerGame<DummyAdProvider?> instance = new(() => null);

    readonly Script interstitial = new(InterstitialAdUnit, "interstitial_creative");
    readonly Script rewarded = new(RewardedVideoAdUnit, "rewarded_creative");
    readonly HashSet<string> expiredAdUnits = [];

    /// <summary>The one that finished its start last.</summary>
    public static DummyAdProvider? Instance => instance.Value;

    public override string Name => name;

    public string CustomAdUnitMediation { get; set; } = "dummy";

    /// <summary>From the notices of a show to the answer for its caller.</summary>
    public TimeSpan TestAdDuration { get; set; } = TimeSpan.FromMilliseconds(1);

    public override async Task Init(AdManager adManager)
    {
        await base.Init(adManager);
        if (enableInitDelay) await RunningGame.Current.Clock.Delay(10);
        // Set before Initialized, so whoever waits for that flag finds this instance.
        instance.Value = this;
        Initialized = true;
    }

    public override void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings) =>
        interstitial.RequestedAdUnitId = adUnitId;

    public override void RequestRewardedVideo(string adUnitId, float cpmFloor, IAdUnitSettings? settings) =>
        rewarded.RequestedAdUnitId = adUnitId;

    public override void ShowInterstitial(string adUnitId, Action callback)
    {
        // The notices are raised before the callback is even scheduled, and the callback comes
        // after a failure too.
        interstitial.Play(adUnitId, InterstitialAdFailedToDisplay, InterstitialAdShown, InterstitialAdClicked, InterstitialAdHidden);
        AnswerAtTheEnd(callback);
    }

    /// <summary>The reward is always earned, even after a failure.</summary>
    public override void ShowRewardedVideo(string adUnitId, Action<bool> callback)
    {
        rewarded.Play(adUnitId, RewardedAdFailedToDisplay, RewardedAdShown, RewardedAdClicked, RewardedAdHidden);
        AnswerAtTheEnd(() => callback(true));
    }

    public override void CheckIfInterstitialExpired(string adUnitId, InterstitialAdUnit adUnit) =>
        Expire(adUnitId, adUnit, InterstitialAdExpired);

    public override void CheckIfRewardedVideoExpired(string adUnitId, RewardedVideoAdUnit adUnit) =>
        Expire(adUnitId, adUnit, RewardedAdExpired);

    void Expire(string adUnitId, FullScreenAdUnit adUnit, Action<string>? listeners)
    {
        // The order of the tests counts: while the ad is not loaded, its id is not removed and
        // waits for a later check.
        if (!adUnit.IsLoaded || !expiredAdUnits.Remove(adUnitId)) return;
        // Cleared before the notice, so that listeners already find the unit empty.
        adUnit.IsLoaded = false;
        listeners?.Invoke(adUnitId);
    }

    async void AnswerAtTheEnd(Action callback)
    {
        // A duration of zero or less calls back at once, still inside the show call.
        if (TestAdDuration > TimeSpan.Zero) await RunningGame.Current.Clock.Delay(TestAdDuration);
        callback();
    }

    /// <summary>The scripted behaviour of the ads of one format.</summary>
    sealed class Script(string usualAdUnitId, string usualCreative)
    {
        readonly Dictionary<string, AdInfo> adInfos = [];

        public string RequestedAdUnitId { get; set; } = usualAdUnitId;

        public bool ShouldFailToDisplay { get; set; }

        public bool ShouldInvokeAdClicked { get; set; }

        public void Load(string adUnitId, AdInfo? adInfo, Action<AdInfo>? loaded)
        {
            // A later load for the same id replaces the info. An info passed in is stored itself,
            // not a copy, and its AdUnitId is overwritten.
            var ad = adInfos[adUnitId] = adInfo ?? new AdInfo { CreativeId = usualCreative, NetworkName = "dummy_network" };
            ad.AdUnitId = adUnitId;
            loaded?.Invoke(ad);
        }

        public void Play(string adUnitId, Action<ErrorInfo>? failed, Action<AdInfo>? shown, Action<AdInfo>? clicked, Action<AdInfo>? hidden)
        {
            var (fails, clicks) = (ShouldFailToDisplay, ShouldInvokeAdClicked);
            // Taken and reset before any notice, so that a listener can already prepare the next
            // show.
            ShouldFailToDisplay = ShouldInvokeAdClicked = false;
            // Delegates add up in order and null ones drop out, so one call raises shown, clicked
            // and hidden. If anyone listens, an id that was never loaded makes the lookup throw
            // KeyNotFoundException; a failure needs no load.
            if (fails) failed?.Invoke(new ErrorInfo { AdUnitId = adUnitId, Message = "FAILED" });
            else (shown + (clicks ? clicked : null) + hidden)?.Invoke(adInfos[adUnitId]);
        }
    }
}

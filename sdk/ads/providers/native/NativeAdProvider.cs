/*
 * Loads, shows and expires one network's ads through a NativeSdkBridge, with names and settings
 * supplied by the subclass. Init must come first, because it creates the callback object and
 * configures the bridge. A request waits until the adapter reports that it is initialized and then
 * goes out through its format's LoadWatch; a show registers its callback and then calls the
 * bridge. Answers arrive as JSON at ProcessCallback, which raises the events.
 */
using Engine;
using Kestrune.Logging;
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Gets the ads of one network through that network's adapter, which answers in JSON texts.</summary>
public abstract partial class NativeAdProvider : AdProvider
{
    /// <summary>
    /// The choice is stored under this text, so changing it would leave an already stored choice
    /// unread.
    /// </summary>
    const string IsInTestModePrefsKey = "KRN_AdManager_QVM_IsInTestMode";

    /// <summary>
    /// Counted for each request from the start of its own wait, not from Init.
    /// </summary>
    static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(30);

    readonly ShowCallback interstitialCallback = new();
    readonly ShowCallback rewardedVideoCallback = new();
    readonly LoadWatch rewardedLoads;

    /// <summary>
    /// The watches receive this object before the subclass's constructor body has run.
    /// </summary>
    protected NativeAdProvider() => (InterstitialLoads, rewardedLoads) = (LoadWatch.OfInterstitials(this), LoadWatch.OfRewardedVideos(this));

    /// <summary>Asks all networks for test ads. It is read at the moment when a load goes out.</summary>
    public static bool TestMode
    {
        get => Game.Settings.GetInt(IsInTestModePrefsKey) == 1;
        set => Game.Settings.SetInt(IsInTestModePrefsKey, value ? 1 : 0);
    }

    protected static RunningGame Game => RunningGame.Current;

    protected ILogger Logger { get; } = LoggerFactory.Default.GetLogger();

    protected NativeSdkBridge Bridge { get; } = new();

    protected abstract string NameForLogs { get; }

    protected abstract string CallbackHelperName { get; }

    protected abstract string AndroidClassName { get; }

    /// <summary>What the adapter is configured with.</summary>
    protected virtual object? Settings => null;

    protected string Prefix => $"[RORIDU][Ads][{NameForLogs}]";

    private protected LoadWatch InterstitialLoads { get; }

    /// <summary>Does not wait for the adapter: each request does that for itself.</summary>
    public override async Task Init(AdManager adManager)
    {
        await base.Init(adManager);
        // The scene object is created before the adapter learns its name, so a message sent to
        // that name during configuration has a receiver.
        CreateCallbackHelper();
        // Without settings the adapter still gets a JSON object, an empty one.
        Bridge.Configure(
            AndroidClassName, CallbackHelperName, Settings == null ? "{}" : JsonConvert.SerializeObject(Settings), ProcessCallback);
        Initialized = true;
    }

    /// <summary>
    /// The floor is fixed when the request is made, while TestMode is read inside the lambda, after
    /// any wait.
    /// </summary>
    public override void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings) =>
        LoadOnceInitialized(InterstitialLoads, adUnitId, () => Bridge.LoadInterstitial(adUnitId, cpmFloor, TestMode));

    public override void RequestRewardedVideo(string adUnitId, float cpmFloor, IAdUnitSettings? settings) =>
        LoadOnceInitialized(rewardedLoads, adUnitId, () => Bridge.LoadRewardedVideo(adUnitId, cpmFloor, TestMode));

    public override void ShowInterstitial(string adUnitId, Action callback)
    {
        // Registered before the show starts, so that an answer which comes at once finds its
        // callback.
        interstitialCallback.Begin(callback);
        Bridge.ShowInterstitial(adUnitId);
    }

    public override void ShowRewardedVideo(string adUnitId, Action<bool> callback)
    {
        rewardedVideoCallback.Begin(callback);
        Bridge.ShowRewardedVideo(adUnitId);
    }

    public override void CheckIfInterstitialExpired(string adUnitId, InterstitialAdUnit adUnit)
    {
        // The bridge is asked only about a loaded ad. IsLoaded is cleared before the event, so
        // listeners already see the unit as empty and a repeated check does not raise the event
        // again.
        if (!adUnit.IsLoaded || !Bridge.IsInterstitialExpired(adUnitId)) return;
        Logger.Info?.Log($"{Prefix} Interstitial \"{adUnitId}\" expired");
        adUnit.IsLoaded = false;
        InterstitialAdExpired?.Invoke(adUnitId);
    }

    public override void CheckIfRewardedVideoExpired(string adUnitId, RewardedVideoAdUnit adUnit)
    {
        if (!adUnit.IsLoaded || !Bridge.IsRewardedVideoExpired(adUnitId)) return;
        Logger.Info?.Log($"{Prefix} Rewarded video \"{adUnitId}\" expired");
        adUnit.IsLoaded = false;
        RewardedAdExpired?.Invoke(adUnitId);
    }

    /// <exception cref="TimeoutException">The adapter does not start.</exception>
    protected async Task EnsureNativeSdkIsInitialized()
    {
        if (Bridge.IsInitialized()) return;
        Logger.Info?.Log($"{Prefix} Not yet initialized. Ad request will be paused.");
        var start = Game.Clock.Awake;
        while (!Bridge.IsInitialized())
        {
            // Tested once per round of 100 ms, so the wait can run slightly past the limit. The
            // exception ends up in LoadOnceInitialized, which reports it as a failed load.
            if (Game.Clock.Awake - start > LongestStart) throw new TimeoutException($"The adapter of {NameForLogs} did not start");
            await Game.Clock.Delay(100);
        }

        Logger.Info?.Log($"{Prefix} Initialized after: {(float)(Game.Clock.Awake - start).TotalSeconds} seconds");
    }

    /// <summary>
    /// Nobody can await an async void method, and an exception leaving it would reach no caller.
    /// The catch therefore hands both a timeout and an error from the load itself to the watch. If
    /// the adapter is already initialized, the load runs before this method returns.
    /// </summary>
    async void LoadOnceInitialized(LoadWatch loads, string adUnitId, Action load)
    {
        try
        {
            await EnsureNativeSdkIsInitialized();
            loads.Run(adUnitId, load);
        }
        catch (Exception error)
        {
            loads.Fail(adUnitId, error);
        }
    }

    /// <summary>
    /// The object must bear the same name that Init passes to the bridge. Its messages and those of
    /// the bridge's receiver end in the same ProcessCallback.
    /// </summary>
    void CreateCallbackHelper() =>
        Game.Scenes.First.Add(new SceneObject(CallbackHelperName, new CallbackHelper { Callback = ProcessCallback }));

    /// <summary>Where the adapter's messages arrive.</summary>
    sealed class CallbackHelper : Component
    {
        public Action<string>? Callback;

        public void MessageFromNative(string text) => Callback?.Invoke(text);
    }
}

/*
 * Brings the ads up once and keeps them in step with the app afterwards. Init attaches the
 * listeners and returns a task that StartUp completes or fails, according to how InitAdProvider
 * ends. That method makes and starts the providers, builds the slots, turns Initialized on and
 * only then schedules the first requests. Later, a new configuration refreshes delays, thresholds
 * and publisher signals, a new session resets the slots' limits, and a return from the background
 * checks the ads for expiry.
 */
using Engine;
using Kestrune.Logging;

namespace Kestrune.Ads;

/// <content>The start of the ads, and how they react to a new configuration, a new session or the player's return.</content>
public partial class AdManager
{
    /// <summary>Seconds that the very first start waits for the server's configuration.</summary>
    const int MediationInitMaxDelay = 20;

    readonly GCProHandler gcProHandler = new();
    Completion<bool>? initTcs;
    float interstitialRequestAt;
    float rewardedRequestAt;

    /// <summary>Comes just before <see cref="Initialized"/> turns true.</summary>
    public event Action? InitializeCompleted;

    public bool AutoInit { get; set; } = true;

    public bool Initialized { get; private set; }

    public virtual Task Init()
    {
        // Holds after a failed start too: the failed task is handed out again and nothing is tried
        // anew.
        if (initTcs != null) return initTcs.Task;
        Log.Info($"[RORIDU][Ads] Init {Version}");
        if (!string.IsNullOrEmpty(CommandLineArguments.Get("adlogs"))) DebugLogsEnabled = true;
        DebugScreenOverlayBootstrap.CreateOverlay();
        Proxy.Analytics.Init();
        initTcs = new Completion<bool>();
        InterstitialController.Init();
        RoutineHelper.Init();
        gcProHandler.Init(this);
        Proxy.ApplicationPaused += OnApplicationPaused;
        Proxy.RemoteConfig.Updated += LoadRemoteConfigSettings;
        Proxy.RemoteConfig.Updated += ResetPublisherSignals;

        // An ad with sound may have taken the speakers for itself.
        AdWasShown += _ => Game.Sounds.RestartOutput();
        StartUp(initTcs);
        return initTcs.Task;
    }

    /// <summary>
    /// Handlers run while requests are still turned away, since Initialized is false. An exception
    /// from one of them fails the start and leaves it false.
    /// </summary>
    protected virtual void OnInitialized() => InitializeCompleted?.Invoke();

    /// <summary>Would pass on the consent to tracking, on systems that ask for it. This system does not.</summary>
    static Task SetFacebookATEFlag() => Task.CompletedTask;

    /// <summary>
    /// The delay is asked for again each time the routine resumes, so a configuration that arrives
    /// during the wait counts: 6 seconds in, a change from 10 to 5 lets the request go at the next
    /// resume.
    /// </summary>
    static IEnumerator<Wait?> InitialRequest(AdFormat format, Func<float> delay, Action request)
    {
        var start = Game.Clock.SinceStart;
        Log.Info($"[RORIDU][Ads] Initial delay before {format.Noun} request {delay()} seconds");
        while ((Game.Clock.SinceStart - start).TotalSeconds < delay()) yield return null;
        request();
    }

    /// <summary>
    /// An async void method cannot be awaited, so a failure has to reach Init's caller through the
    /// completion.
    /// </summary>
    async void StartUp(Completion<bool> started)
    {
        try
        {
            await InitAdProvider();
            started.Complete(true);
        }
        catch (Exception error)
        {
            Game.Journal.Exception(error);
            started.Fail(error);
        }
    }

    async Task InitAdProvider()
    {
        // Later starts have the configuration of the run before.
        if (Proxy.AppInfo.FirstStartup) await Waits.FirstOf(Proxy.RemoteConfig.FetchingTask, ForegroundDelay(MediationInitMaxDelay));
        CreateAdProviders();
        MigrateAnalyticsMilestones();
        await StartAdProviders();
        Proxy.SessionStarted += OnSessionStart;
        InitAdLoaders();
        InitRequestThrottling();
        PutFakeAdsFirst();
        OnInitialized();
        // From here on selections and requests work, so slots, throttlers and selectors have to be
        // ready above, and the requests and the banner come below.
        Initialized = true;
        AdProvider!.BannerAdClicked += AdProvider_BannerAdClicked;
        AdProvider.BannerAdLoaded += AdProvider_BannerAdLoaded;
        LoadRemoteConfigSettings();
        RoutineHelper.StartRoutine(InitialRequest(AdFormat.Interstitial, () => interstitialRequestAt, RequestInterstitial));
        RoutineHelper.StartRoutine(InitialRequest(AdFormat.Rewarded, () => rewardedRequestAt, RequestRewardedVideo));
        if (BannerShouldBeShown) ShowBanner();
    }

    async Task StartAdProviders()
    {
        var start = Game.Clock.UtcNow;
        await SetFacebookATEFlag();
        Proxy.IDFA.Updated += () => SetFacebookATEFlag().Forget();
        Log.Info("[RORIDU][Ads] Waiting for ad provider to be initialized");
        // One after another, so the logged time is the sum: 300 and 200 milliseconds give 500. An
        // exception from one keeps the later ones from starting and fails Init's task.
        foreach (var provider in AdProviders) await provider.Init(this);
        AnalyticsHelper.LogEvent(AnalyticEvents.AdManagerInitialized, new() { ["time"] = (Game.Clock.UtcNow - start).TotalMilliseconds });
        Log.Info("[RORIDU][Ads] Ad provider initalized");
    }

    Task ForegroundDelay(float seconds)
    {
        // Nothing cancels the routine when the configuration comes first; it then completes a task
        // whose end no longer matters.
        var over = new Completion();
        RoutineHelper.StartRoutine(WaitAndTell());
        return over.Task;

        IEnumerator<Wait?> WaitAndTell()
        {
            yield return Wait.Seconds(seconds);
            over.Complete();
        }
    }

    // The ads counted their impressions before the analytics did, and milestones go by the longer count.
    void MigrateAnalyticsMilestones()
    {
        // For example, 40 interstitials and 10 videos set the three counters to 40, 10 and 50.
        var (interstitials, videos) = (Stats.Lifetime.InterstitialImpressionCount, Stats.Lifetime.RewardedVideoImpressionCount);
        var counter = Proxy.Analytics.EventCounter;
        counter.SetEventCount(AnalyticEvents.AdImpressionInterstitial, interstitials);
        counter.SetEventCount(AnalyticEvents.AdImpressionRewarded, videos);
        counter.SetEventCount(AnalyticEvents.AdImpression, interstitials + videos);
    }

    void LoadRemoteConfigSettings()
    {
        // Without a configuration the former values stay. The delays begin at 0, so the first
        // requests then go out without a wait.
        if (Config is not { } config) return;
        interstitialRequestAt = config.InterstitialPrefetchDelay;
        rewardedRequestAt = config.RewardedVideoPrefetchDelay;
        (InterstitialRequestThrottler as RequestThrottler)?.Threshold = config.InterstitialRequestThrottlingThreshold;
        (RewardedVideoRequestThrottler as RequestThrottler)?.Threshold = config.RewardedVideoRequestThrottlingThreshold;
    }

    void ResetPublisherSignals()
    {
        PublisherSignals.ClearSignals();
        PublisherSignals.SetSignals();
    }

    void OnSessionStart()
    {
        foreach (var loader in rootInterstitialLoaders.Concat(rootRewardedVideoLoaders)) loader.ResetLimits();
    }

    void OnApplicationPaused(bool paused, float duration)
    {
        if (!paused) CheckIfAdsExpired();
    }
}

/*
 * Ties the parts of the ads SDK together and gives the game one object to talk to. The constructor
 * builds the helpers around the manager and publishes it as Instance; DependenciesReady then hooks
 * it into the analytics, so that events from there come out of AnalyticsEventLogged. Calls about
 * counters and user attributes go on to CustomCounters, and those about restrictions to
 * AdsConfigManager, which also holds the config. The delayed wrappers come back to the manager
 * when their ad is to be shown.
 */
using Engine;
using KestRune;
using Kestrune.Ads.Proxy;

namespace Kestrune.Ads;

/// <summary>The ads as the game sees them: it starts the providers, keeps the slots filled, and shows what is loaded.</summary>
public partial class AdManager : IAdManager, ISDKModule
{
    public const string Version = "5.8.1-rc.5";

    const string DebugLogsPrefsKey = "KRN_AdManager_EnableDebugLogs";

    static readonly PerGame<AdManager?> instance = new(() => null);

    public AdManager(IProxy proxy)
    {
        Proxy = proxy;
        // Published before the helpers are made, so Instance and StaticProxy already lead here
        // while their constructors run.
        instance.Value = this;
        // From here on each helper that takes the manager gets one that is only partly built: what
        // is assigned further down is still null, so a helper's constructor must not read it. Keep
        // this in mind before changing the order.
        AnalyticsHelper = new AnalyticsHelper(this);
        Stats = new AdStats(this);
        AdsConfigManager = new AdsConfigManager(this);
        AdProviderFactory = new DefaultAdProviderFactory(this);
        InterstitialController = CreateInterstitialController();
        // Takes the config manager directly, so this has to come after AdsConfigManager is set.
        BannerController = new DefaultBannerController(AdsConfigManager);
        AdBlocker = new DefaultAdBlocker(this);
        PublisherSignals = new PublisherSignals(this);
    }

    /// <summary>Every analytics event of the game and of the SDK.</summary>
    public event AnalyticsEventHandler? AnalyticsEventLogged;

    /// <summary>The one that was made last.</summary>
    public static AdManager? Instance => instance.Value;

    public static IProxy? StaticProxy => Instance?.Proxy;

    public IProxy Proxy { get; }

    public AdStats Stats { get; }

    /// <summary>
    /// Read from the config manager at each call and possibly null, so callers must not count on a
    /// config being there.
    /// </summary>
    public AdsConfig? Config => AdsConfigManager.Config;

    public AdsConfigManager AdsConfigManager { get; }

    public AnalyticsHelper AnalyticsHelper { get; }

    public PublisherSignals PublisherSignals { get; }

    /// <summary>
    /// Made by an initializer, which runs before the constructor's body, so the helpers can already
    /// use the counters when they are built.
    /// </summary>
    public CustomCounters CustomCounters { get; } = new();

    public IRoutineHelper RoutineHelper { get; } = new RoutineHelper();

    public IAdProviderFactory AdProviderFactory { get; protected set; }

    public IInterstitialController InterstitialController { get; protected set; }

    public IBannerController BannerController { get; protected set; }

    public IAdBlocker AdBlocker { get; }

    public bool DebugLogsEnabled
    {
        get => StoredSettingsEx.GetBool(DebugLogsPrefsKey, defaultValue: false);
        set => StoredSettingsEx.SetBool(DebugLogsPrefsKey, value);
    }

    static RunningGame Game => RunningGame.Current;

    /// <summary>Called before <see cref="Init"/>, because the analytics accept no listeners once they have started.</summary>
    public void DependenciesReady()
    {
        // Events arrive by two routes, the analytics' own postprocessors and the platform's
        // processor, and both end in the same handler.
        Proxy.Analytics.AddPostprocessors([new AnalyticsProcessor(OnAnalyticsEvent)], ["Global"]);
        Proxy.RegisterPlatformAnalyticsProcessor(OnAnalyticsEvent);
    }

    public void SetUserAttribute(string key, int value) => CustomCounters.SetUserAttribute(key, value);

    public void SetUserAttribute(string key, float value) => CustomCounters.SetUserAttribute(key, value);

    public void SetUserAttribute(string key, string value) => CustomCounters.SetUserAttribute(key, value);

    public void RegisterCustomCounter(string key, Func<int> accessFunc) => CustomCounters.RegisterCustomCounter(key, accessFunc);

    public void UnregisterCustomCounter(string key) => CustomCounters.UnregisterCustomCounter(key);

    public void RegisterCustomInterstitialRestriction(string analyticsKey, Func<string, bool> restrictionFunc) =>
        AdsConfigManager.RegisterInterstitialRestriction(analyticsKey, restrictionFunc);

    public void UnregisterCustomInterstitialRestriction(string analyticsKey) => AdsConfigManager.UnregisterInterstitialRestriction(analyticsKey);

    /// <summary>
    /// Does nothing while there is no provider.
    /// </summary>
    public void ShowMediationDebugger() => AdProvider?.ShowMediationDebugger();

    void OnAnalyticsEvent(string name, string? argumentType, string? argumentValue, Dictionary<string, object?>? payload) =>
        AnalyticsEventLogged?.Invoke(name, argumentType, argumentValue, payload);
}

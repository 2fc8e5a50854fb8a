/*
 * Gives the SDK's code one static place to reach its services, each behind a property over a
 * PerGame slot. The slot of a service is handed a function that makes the default, and most have a
 * setter through which a game puts in its own. InitSceneObject ties the lifecycle helper to a
 * scene object, and the age verification adapter finds its server through the GameServer slot.
 * Modules differ: GetModule returns just what SetModule stored. RetryCooldown is the wait shared
 * by the retry loops of the rewards and of the init call.
 */
using System.Diagnostics.CodeAnalysis;
using Engine;
using KestRune.AgeVerification;
using KestRune.Analytics;
using KestRune.GameServer;
using KestRune.Rewards;
using Platform;

namespace KestRune;

/// <summary>The services of the SDK, one of each, made on first use. To replace one, set it before that.</summary>
public static class SDKCore
{
    static readonly PerGame<SDKStats> stats = new(() => new SDKStats());
    static readonly PerGame<RemoteConfiguration> remoteConfig = new(() => new RemoteConfiguration());
    static readonly PerGame<EventPipeline> analytics = new(() => new EventPipeline());
    static readonly PerGame<AppsFlyerManager> appsFlyer = new(() => new AppsFlyerManager());
    static readonly PerGame<IAdjustManager> adjust = new(() => new AdjustManager());
    static readonly PerGame<IRevenueTracker> revenueTracker = new(() => new RevenueTracker());
    static readonly PerGame<IAdRevenueTracker> adRevenueTracker = new(() => new AdRevenueTracker());
    static readonly PerGame<RewardsManager> rewards = new(() => new RewardsManager());
    static readonly PerGame<GameServerClient> gameServer = new(() => new GameServerClient());
    static readonly PerGame<DataRegulationsManager> dataRegulations = new(() => new DataRegulationsManager());
    static readonly PerGame<IAgeVerification> ageVerification = new(CreateAgeVerificationAdapter);
    static readonly PerGame<IAppLifecycleHelper> lifecycleHelper = new(() => new AppLifecycleHelper());
    static readonly PerGame<SDKSettings> settings = new(() => new SDKSettings());
    static readonly PerGame<SceneObject?> sceneObject = new(() => null);
    static readonly PerGame<bool> initialized = new(false);
    static readonly PerGame<Dictionary<Type, object?>> modules = new(() => []);

    public static SDKStats Stats
    {
        get => stats.Value;
        set => stats.Value = value;
    }

    public static RemoteConfiguration RemoteConfig
    {
        get => remoteConfig.Value;
        set => remoteConfig.Value = value;
    }

    public static EventPipeline Analytics
    {
        get => analytics.Value;
        set => analytics.Value = value;
    }

    /// <summary>
    /// Read through Analytics each time, so it follows a pipeline that was replaced.
    /// </summary>
    public static AnalyticsSessionHelper SessionHelper => Analytics.SessionHelper;

    public static AppsFlyerManager AppsFlyer
    {
        get => appsFlyer.Value;
        set => appsFlyer.Value = value;
    }

    public static IAdjustManager Adjust
    {
        get => adjust.Value;
        set => adjust.Value = value;
    }

    public static IRevenueTracker RevenueTracker
    {
        get => revenueTracker.Value;
        set => revenueTracker.Value = value;
    }

    public static IAdRevenueTracker AdRevenueTracker
    {
        get => adRevenueTracker.Value;
        set => adRevenueTracker.Value = value;
    }

    public static RewardsManager Rewards
    {
        get => rewards.Value;
        set => rewards.Value = value;
    }

    public static GameServerClient GameServer
    {
        get => gameServer.Value;
        set => gameServer.Value = value;
    }

    public static DataRegulationsManager DataRegulations
    {
        get => dataRegulations.Value;
        set => dataRegulations.Value = value;
    }

    /// <summary>Setting null switches age verification off.</summary>
    [AllowNull]
    public static IAgeVerification AgeVerification
    {
        get => ageVerification.Value;
        set => ageVerification.Value = value ?? new NoOpAgeVerification();
    }

    public static IAppLifecycleHelper LifecycleHelper
    {
        get => lifecycleHelper.Value;
        set => lifecycleHelper.Value = value;
    }

    public static SDKSettings Settings => settings.Value;

    /// <summary>The object that receives frames, pauses and focus for the SDK. Null before the SDK has started.</summary>
    public static SceneObject? SceneObject => sceneObject.Value;

    public static bool Initialized
    {
        get => initialized.Value;
        set => initialized.Value = value;
    }

    /// <summary>
    /// The adapter gets the method itself, not its result, so the adapter decides when the
    /// configuration is looked up.
    /// </summary>
    public static IAgeVerification CreateAgeVerificationAdapter() => new AgeVerificationProxyAdapter(ResolveAgeVerificationGateConfig);

    /// <summary>The server that knows whether the player's age matters; null when the game has none.</summary>
    public static GateEndpointConfig? ResolveAgeVerificationGateConfig()
    {
        // Before GameServer.Init the server may have no Config yet. The default is then loaded for
        // this answer alone and is not stored in the server.
        var config = GameServer.Config ?? GameServerConfig.LoadDefault(suppressLogs: true);
        // A missing configuration and an empty address both end in null here, so config is not
        // null in the other branch.
        return string.IsNullOrEmpty(config?.AgeVerificationGateUrl)
            ? null
            : new GateEndpointConfig(OwnServer.InPlaceOf(config.AgeVerificationGateUrl), config.AppId, config.SignatureKey);
    }

    /// <summary>The module that was set for this type, if any. Nothing is made here.</summary>
    public static T? GetModule<T>()
        where T : class => modules.Value.GetValueOrDefault(typeof(T)) as T;

    /// <summary>
    /// The key is the type argument, not the runtime type of the module. A module set as
    /// SetModule&lt;Derived&gt; is not found by GetModule&lt;Base&gt;, and one set to null reads
    /// like one that was never set.
    /// </summary>
    public static void SetModule<T>(T? module)
        where T : class => modules.Value[typeof(T)] = module;

    /// <summary>
    /// Call this once per game, after a custom LifecycleHelper has been set. Each call adds another
    /// object to the first scene, and only an AppLifecycleHelper is given that object; another
    /// implementation is passed over by the cast.
    /// </summary>
    public static void InitSceneObject()
    {
        var made = new SceneObject("KestruneSDK");
        RunningGame.Current.Scenes.First.Add(made);
        // Stored before the helper's Init runs, so that code called from there can already read
        // SceneObject.
        sceneObject.Value = made;
        (LifecycleHelper as AppLifecycleHelper)?.Init(made);
    }

    /// <summary>Adds a fact that a report of a crash would carry along.</summary>
    public static void SetCrashMetadata(string key, string value) => SetCrashlyticsKey(key, value).Forget();

    /// <summary>The wait before a retry. Cancelling ends it early, without an error.</summary>
    public static async Task RetryCooldown(float seconds, float maxCooldown, CancellationTokenSource? cts = null)
    {
        try
        {
            // The cap lets callers pass a wait that grows with each attempt. The init call asks
            // for 10 seconds per attempt with a cap of 120: attempt 3 waits 30, attempt 15 asks
            // for 150 and waits 120. Without a source the default token is used, which cannot be
            // cancelled.
            await RunningGame.Current.Clock.Delay(TimeSpan.FromSeconds(Math.Min(seconds, maxCooldown)), cts?.Token ?? default);
        }
        catch (OperationCanceledException)
        {
            // Cancelling only ends the wait early.
        }
    }

    static async Task SetCrashlyticsKey(string key, string value)
    {
        // Crashlytics is not touched until the dependency check has completed. SetCrashMetadata
        // does not wait for this, so its caller goes on while an early key is still pending here.
        await FirebaseAnalyticsTracker.CheckDependenciesTCS.Task;
        Crashlytics.SetCustomKey(key, value);
    }
}

using Engine;
using KestRune.Analytics;
using KestRune.IAP;
using Kestrune;
using Kestrune.Ads;
using Kestrune.Analytics;
using Kestrune.Logging;
using Kestrune.PushNotifications;

namespace KestRune;

/// <content>The start of the SDK.</content>
public static partial class SDK
{
    static readonly PerGame<Task?> ageVerificationStartupTask = new(() => null);

    /// <summary>
    /// Starts all services in order without waiting for any, so that one which throws or never answers cannot hold up the others. The game
    /// sets its own modules before this.
    /// </summary>
    public static void Init()
    {
        if (Initialized)
        {
            Log.Error("[RORIDU] Already initialized");
            return;
        }

        ExpectValues();
        SetLogLevelFromRemoteConfig();
        Log.Info("[RORIDU] Init");
        SDKCore.Initialized = true;
        SDKCore.InitSceneObject();
        Storage.Init();
        CreateModules();

        Start(() => Stats.Init());
        Start(() => Analytics.Init());
        Start(StartAgeVerification);
        Start(() => GameServer.Init());
        Start(() => Rewards.Init());
        InitModules();

        LogStart();
        SetDefaultCrashMetadata().Forget();
    }

    /// <summary>Call it as early as possible in a start; it needs nothing else of the SDK.</summary>
    public static void PrewarmAgeVerification() => Start(() => AgeVerification.Prewarm());

    /// <summary>Starts age verification ahead of the SDK, so that it runs while the rest starts.</summary>
    public static void StartAgeVerificationEarly() => Start(StartAgeVerification);

    static void StartAgeVerification()
    {
        if (ageVerificationStartupTask.Value != null) return;
        ageVerificationStartupTask.Value = AgeVerification.InitializeAsync();
        ageVerificationStartupTask.Value.Forget();
    }

    // The values of the last run count: the server has not answered yet.
    static void SetLogLevelFromRemoteConfig()
    {
        if (RemoteConfig.GetString("debug/log_level") is not { Length: > 0 } level) return;
        LoggerFactory.Default.Settings.LogLevel = level switch
        {
            "warning" => Kestrune.Logging.LogLevel.Warning,
            "info" => Kestrune.Logging.LogLevel.Info,
            "verbose" => Kestrune.Logging.LogLevel.Verbose,
            _ => Kestrune.Logging.LogLevel.Error,
        };
        Log.Info($"[RORIDU] Custom log level \"{level}\"");
    }

    static void CreateModules()
    {
        // Push notifications look for the analytics module when they are made.
        Func<object?>[] modules = [GetModule<BaseInApps>, GetModule<IAdManager>, GetModule<IAnalytics>, GetModule<IPushNotifications>];
        foreach (var create in modules) Start(() => create());
        foreach (var get in modules) Start(() => (get() as ISDKModule)?.DependenciesReady());
    }

    static void InitModules()
    {
        InitModule<BaseInApps>(static module => module.Init()).Forget();
        InitModule<IAdManager>().Forget();
        InitModule<IAnalytics>(static module => module.Init()).Forget();
        InitModule<IPushNotifications>(static module => module.Init()).Forget();
    }

    static async Task InitModule<T>(Action<T>? fallbackInit = null)
        where T : class
    {
        switch (GetModule<T>())
        {
            case ISDKModule module:
                if (module.AutoInit) await module.Init();
                break;
            case { } module:
                fallbackInit?.Invoke(module);
                break;
        }
    }

    static void LogStart()
    {
        Start(Analytics.LogStartupTime);
        Start(Analytics.LogIfAppFirstStartup);
        Analytics.LogAdTrackingStatus().Forget();
        Start(Analytics.LogIfAppUpdated);
        Analytics.LogAndroidInstallData().Forget();
        Start(Analytics.LogAndroidCarrierData);
        Start(Analytics.LogAndroidDeviceData);
        Analytics.LogUserIds().Forget();
    }

    static void Start(Action service) => service.SafeInvoke();

    static async Task SetDefaultCrashMetadata()
    {
        SetCrashMetadata("external_id", GameServer.ExternalId);
        SetCrashMetadata("idfv", RunningGame.Current.Device.UniqueId);
        SetCrashMetadata("total_disk_space", FileSystem.GetTotalDiskSpacePretty());
        SetCrashMetadata("free_disk_space", FileSystem.GetFreeDiskSpacePretty());
        SetCrashMetadata("idfa", await IDFAHelper.GetAsync());
    }
}

using Engine;
using KestRune.AgeVerification;
using KestRune.Analytics;
using KestRune.IAP;
using KestRune.Rewards;
using Kestrune.Ads;
using Kestrune.Analytics;
using Kestrune.Logging;
using Kestrune.PushNotifications;

namespace KestRune;

/// <summary>The SDK as the game sees it: its services, and the modules that the game may replace by its own.</summary>
public static partial class SDK
{
    public static SDKStats Stats => SDKCore.Stats;

    public static RemoteConfiguration RemoteConfig => SDKCore.RemoteConfig;

    public static EventPipeline Analytics => SDKCore.Analytics;

    public static AnalyticsSessionHelper SessionHelper => SDKCore.SessionHelper;

    public static AppsFlyerManager AppsFlyer => SDKCore.AppsFlyer;

    public static IAdjustManager Adjust => SDKCore.Adjust;

    public static RewardsManager Rewards => SDKCore.Rewards;

    public static GameServerClient GameServer => SDKCore.GameServer;

    public static DataRegulationsManager DataRegulations => SDKCore.DataRegulations;

    public static IAgeVerification AgeVerification => SDKCore.AgeVerification;

    public static IAppLifecycleHelper LifecycleHelper => SDKCore.LifecycleHelper;

    public static SDKSettings Settings => SDKCore.Settings;

    public static SceneObject? SceneObject => SDKCore.SceneObject;

    public static bool Initialized => SDKCore.Initialized;

    public static Kestrune.Logging.ILogger Logger => Log.Logger;

    public static BaseInApps InApps
    {
        get => GetModule<BaseInApps>()!;
        set => SetModule(value);
    }

    public static IAdManager Ads
    {
        get => GetModule<IAdManager>()!;
        set => SetModule(value);
    }

    public static IPushNotifications PushNotifications
    {
        get => GetModule<IPushNotifications>()!;
        set => SetModule(value);
    }

    public static void SetCrashMetadata(string key, string value) => SDKCore.SetCrashMetadata(key, value);

    /// <summary>The module of this type. When the game set none, the SDK's own is made; nothing when it has none either.</summary>
    public static T? GetModule<T>()
        where T : class
    {
        if (SDKCore.GetModule<T>() is { } module) return module;
        var made = CreateDefaultModule<T>();
        SetModule(made);
        return made;
    }

    public static void SetModule<T>(T? module)
        where T : class => SDKCore.SetModule(module);

    static T? CreateDefaultModule<T>()
        where T : class
    {
        object? module = typeof(T) switch
        {
            var type when type == typeof(BaseInApps) => IAP.Module.InApps,
            var type when type == typeof(IAdManager) => Kestrune.Ads.Module.Ads,
            var type when type == typeof(IAnalytics) => SDKModule.Analytics,
            var type when type == typeof(IPushNotifications) => PushNotificationsFactory.PushNotifications,
            _ => null,
        };
        return (T?)module;
    }
}

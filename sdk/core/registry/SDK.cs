/*
 * Gives the game one place to reach the SDK. Services are passed through to SDKCore, which holds
 * them. In-app purchases, ads and push notifications go through GetModule instead, which makes a
 * default on first use. Init asks for these modules too, so a game that brings its own must set it
 * before Init or any earlier read.
 */
using System.Diagnostics.CodeAnalysis;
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
    public static SDKStats Stats
    {
        get => SDKCore.Stats;
        set => SDKCore.Stats = value;
    }

    public static RemoteConfiguration RemoteConfig
    {
        get => SDKCore.RemoteConfig;
        set => SDKCore.RemoteConfig = value;
    }

    public static EventPipeline Analytics
    {
        get => SDKCore.Analytics;
        set => SDKCore.Analytics = value;
    }

    public static AnalyticsSessionHelper SessionHelper => SDKCore.SessionHelper;

    public static AppsFlyerManager AppsFlyer
    {
        get => SDKCore.AppsFlyer;
        set => SDKCore.AppsFlyer = value;
    }

    public static IAdjustManager Adjust
    {
        get => SDKCore.Adjust;
        set => SDKCore.Adjust = value;
    }

    public static RewardsManager Rewards
    {
        get => SDKCore.Rewards;
        set => SDKCore.Rewards = value;
    }

    public static GameServerClient GameServer
    {
        get => SDKCore.GameServer;
        set => SDKCore.GameServer = value;
    }

    public static DataRegulationsManager DataRegulations
    {
        get => SDKCore.DataRegulations;
        set => SDKCore.DataRegulations = value;
    }

    /// <summary>
    /// Lets a caller assign null although the getter promises a value; SDKCore receives the null as
    /// it is.
    /// </summary>
    [AllowNull]
    public static IAgeVerification AgeVerification
    {
        get => SDKCore.AgeVerification;
        set => SDKCore.AgeVerification = value;
    }

    public static IAppLifecycleHelper LifecycleHelper
    {
        get => SDKCore.LifecycleHelper;
        set => SDKCore.LifecycleHelper = value;
    }

    public static SDKSettings Settings => SDKCore.Settings;

    public static SceneObject? SceneObject => SDKCore.SceneObject;

    /// <summary>
    /// Turns true early in Init, before storage, services and modules start, so it does not tell
    /// that they are ready.
    /// </summary>
    public static bool Initialized => SDKCore.Initialized;

    public static Kestrune.Logging.ILogger Logger => Log.Logger;

    public static BaseInApps InApps
    {
        // The null-forgiving mark relies on CreateDefaultModule having a case for this type; a
        // similar property for a type without one could return null.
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

    public static Task RetryCooldown(float seconds, float maxCooldown, CancellationTokenSource? cts = null) =>
        SDKCore.RetryCooldown(seconds, maxCooldown, cts);

    public static void SetCrashMetadata(string key, string value) => SDKCore.SetCrashMetadata(key, value);

    /// <summary>The module of this type. When the game has set none, the SDK's default is made; null when there is no default either.</summary>
    public static T? GetModule<T>()
        where T : class
    {
        if (SDKCore.GetModule<T>() is { } module) return module;
        var made = CreateDefaultModule<T>();
        // Handed to SDKCore so that the lookup above can find it next time. For a type without a
        // default, this passes null.
        SetModule(made);
        return made;
    }

    public static void SetModule<T>(T? module)
        where T : class => SDKCore.SetModule(module);

    static T? CreateDefaultModule<T>()
        where T : class
    {
        // Compares the exact type asked for: a class that implements IAdManager, used as T,
        // matches no case and gives null. Only the matching arm runs, so asking for one default
        // does not touch the others.
        object? module = typeof(T) switch
        {
            var type when type == typeof(BaseInApps) => IAP.Module.InApps,
            var type when type == typeof(IAdManager) => Kestrune.Ads.Module.Ads,
            var type when type == typeof(IAnalytics) => SDKModule.Analytics,
            var type when type == typeof(IPushNotifications) => PushNotificationsFactory.PushNotifications,
            _ => null,
        };
        // The arms have unrelated types, hence the detour through object. The cast holds as long
        // as each arm returns something that fits the type it tests for.
        return (T?)module;
    }
}

using Engine;
using Kestrune.Analytics;
using Kestrune.Configs;
using Kestrune.Logging;
using Platform;

namespace KestRune.Analytics;

/// <summary>Starts Firebase, and gives it the allowed events of the core pipeline and what ads have earned.</summary>
public sealed class FirebaseAnalyticsTracker : AnalyticsTracker
{
    static readonly string[] AdRevenueEvents =
        ["client_ad_revenue", "client_ad_revenue_2", "client_ad_revenue_3", "client_ad_revenue_4", "client_ad_revenue_5", "ad_impression"];

    static readonly PerGame<bool> isFirebaseAvailable = new(false);
    static readonly PerGame<Completion<bool>> checkDependencies = new(() => new());
    static readonly PerGame<Completion<bool>> started = new(() => new());
    static readonly PerGame<HashSet<string>?> staticAllowlist = new(() => null);
    static readonly PerGame<Kestrune.Logging.ILogger> logger = new(() => LoggerFactory.Default.GetAnalyticsLogger());

    readonly FirebaseEventBuffer bufferedEvents = new(logger.Value);
    bool forwarding;

    /// <summary>Completed, with whether Firebase is available, once the check has ended in any way.</summary>
    public static Completion<bool> CheckDependenciesTCS => checkDependencies.Value;

    /// <summary>Ends, with whether Firebase is available, once it is also decided whether it may collect.</summary>
    public static Task<bool> Started => started.Value.Task;

    /// <summary>The events that may go to Firebase; without a list all may.</summary>
    public static HashSet<string>? StaticAllowlist => staticAllowlist.Value;

    /// <summary>The id by which Firebase knows this install; null when it could not say.</summary>
    public static async Task<string?> GetInstanceId()
    {
        if (!await CheckDependenciesTCS.Task) return "not_available";
        try
        {
            return await FirebaseAnalytics.GetInstanceId();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error is FirebaseException own ? new FirebaseWrapperException(own) : error);
            return null;
        }
    }

    public static void SendAdRevenue(string? adProviderName, string? networkName, string? adUnit, string? adFormat, double revenue)
    {
        var parameters = CreateAdRevenuePayload(adProviderName, networkName, adUnit, adFormat, revenue);
        foreach (var name in AdRevenueEvents) LogEventIfAllowed(name, parameters);
    }

    public static void SendCcrtCumulativeEvent(
        string? adProviderName, string? networkName, string? adUnit, string? adFormat, double revenue, double threshold) =>
        LogEventIfAllowed(
            AttributionEvents.RevenueStep,
            [.. CreateAdRevenuePayload(adProviderName, networkName, adUnit, adFormat, revenue), new("revenue", threshold)]);

    /// <summary>A gate that fails counts as open.</summary>
    public static async Task<bool> ShouldEnableCollectionAsync(FirebaseAnalyticsConfig? config)
    {
        try
        {
            return await new FirebaseAnalyticsCollectionGate(new AndroidInstallSourceProbe(), config).ShouldEnableCollectionAsync();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            return true;
        }
    }

    public override void Init() => Start().Forget();

    protected override void LogEventImplementation(Event e, DateTime? customTimestamp)
    {
        if (forwarding) Forward(e.Name, e.Payload);
        else bufferedEvents.BufferEvent(e.Name, e.Payload);
    }

    static FirebaseParameter[] CreateAdRevenuePayload(string? provider, string? network, string? adUnit, string? adFormat, double revenue) =>
    [
        new("ad_platform", provider),
        new("ad_source", network),
        new("ad_unit_name", adUnit),
        new("ad_format", adFormat),
        new("value", revenue),
        new("currency", "USD"),
    ];

    static void Forward(string name, Dictionary<string, object?>? payload) => LogEventIfAllowed(name, FirebaseEvents.ParametersOf(payload));

    static void LogEventIfAllowed(string name, FirebaseParameter[] parameters)
    {
        if (isFirebaseAvailable.Value) FirebaseEvents.LogIfAllowed(name, parameters, StaticAllowlist, logger.Value);
    }

    static void OnIdfaForceRefreshed()
    {
        if (IDFAPlugin.AuthorizationStatus == IDFAPlugin.Status.Authorized) LogEventIfAllowed(AttributionEvents.TrackingAllowed, []);
    }

    static void OnConfigUpdated(FirebaseGameServerConfig? config)
    {
        if (config?.EventAllowlist is { } names) staticAllowlist.Value = [.. names];
    }

    // Lets Firebase read the player's consent from where the consent form stores it.
    static void EnableAdvertiserConsentMode()
    {
        RunningGame.Current.Settings.SetInt("IABTCF_EnableAdvertiserConsentMode", 1);
        RunningGame.Current.Settings.Save();
    }

    async Task Start()
    {
        IDFAHelper.ForceRefreshed += OnIdfaForceRefreshed;

        // Made before the first wait, so that it misses no init call.
        var configLoader = new InitSectionConfigProvider<FirebaseGameServerConfig>(FirebaseGameServerConfig.Section, "");
        try
        {
            EnableAdvertiserConsentMode();
            isFirebaseAvailable.Value = await FirebaseAnalytics.CheckAndFixDependencies();
            CheckDependenciesTCS.Complete(isFirebaseAvailable.Value);
            if (isFirebaseAvailable.Value) await StartForwarding();
        }
        finally
        {
            // Others wait for these, and must not do so for ever.
            CheckDependenciesTCS.Complete(false);
            started.Value.Complete(forwarding);
        }

        OnConfigUpdated(configLoader.Config);
        configLoader.ConfigUpdated += () => OnConfigUpdated(configLoader.Config);
    }

    async Task StartForwarding()
    {
        var config = RunningGame.Current.Resources.Asset<FirebaseAnalyticsConfig>(nameof(FirebaseAnalyticsConfig));
        if (await ShouldEnableCollectionAsync(config)) FirebaseAnalytics.CollectionEnabled = true;
        FirebaseAnalytics.UserId = SDKCore.GameServer.ExternalId;
        forwarding = true;
        bufferedEvents.Flush(Forward);
    }
}

/*
 * Connects the game to the Adjust library. Init reads the packaged settings and, if they hold an
 * app token, Start brings the library up and registers its callbacks. Reports then come in through
 * OnAttribution, which compares them with the stored origin, saves what is new and raises
 * AttributionChanged. Events go out through CreateEvent, which swaps the name for a token from the
 * game server's config, and then Track. Until Start has run there is no such config, so events and
 * purchases are dropped; ad revenue needs no token and skips that step.
 */
using Engine;
using Kestrune.Configs;
using Kestrune.Logging;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Platform;
using PackagedConfig = KestRune.Attribution.AdjustConfig;

namespace KestRune.Analytics;

/// <summary>Starts Adjust, remembers what it says of the player's origin, and gives it events and revenue.</summary>
public sealed class AdjustManager : IAdjustManager
{
    const string Remedy = "Please go to Edit -> ProjectSettings -> Kestrune -> Adjust and configure settings";
    const int PushTokenAttempts = 10;

    readonly Kestrune.Logging.ILogger logger = LoggerFactory.Default.GetLogger(LoggingConstants.SdkTag, "Adjust");
    /// <summary>
    /// Reads and writes the game's saved settings, so the origin learned in an earlier session is
    /// available even before Init.
    /// </summary>
    readonly StoredAttribution stored = new("Adjust");
    /// <summary>
    /// Completed by the callback that Start gives to GetAdid. If Init stops at a missing config or
    /// token, whoever awaits GetId keeps waiting.
    /// </summary>
    readonly Completion<string> userIdTcs = new();
    /// <summary>
    /// Null until Start has run; CreateEvent takes that as having no tokens.
    /// </summary>
    InitSectionConfigProvider<AdjustGameServerConfig>? configLoader;

    public event Action<Dictionary<string, JToken?>>? AttributionChanged;

    public string MediaSource => stored.MediaSource;

    public string Campaign => stored.Campaign;

    public Dictionary<string, JToken?>? RawAttributionData => stored.RawAttributionData;

    /// <summary>
    /// A bad configuration is logged and not thrown, and the returned task is already complete. It
    /// therefore tells the caller neither that Adjust started nor that the id has arrived.
    /// </summary>
    public Task Init()
    {
        logger.Info?.Log("Init");
        var config = RunningGame.Current.Resources.Asset<PackagedConfig>("AdjustConfig");
        if (config == null) logger.Warning?.Log($"Failed to initialize. Failed to load config\n{Remedy}");
        else if (string.IsNullOrEmpty(config.AppToken)) logger.Warning?.Log($"Failed to initialize. App token is not configured\n{Remedy}");
        else Start(config, config.AppToken);
        return Task.CompletedTask;
    }

    public Task<string> GetId() => userIdTcs.Task;

    /// <summary>
    /// A null payload sends the event without parameters. A name that has no token sends nothing,
    /// and the caller is not told.
    /// </summary>
    public void SendEvent(string eventName, Dictionary<string, string>? payload = null)
    {
        if (CreateEvent(eventName) is not { } happened) return;
        foreach (var (key, value) in payload ?? []) happened.AddCallbackParameter(key, value);
        Track(eventName, happened);
    }

    public void SendPurchaseEvent(string? currencyIsoCode, decimal revenue, string? transactionId)
    {
        if (CreateEvent(AttributionEvents.Purchase) is not { } purchase) return;
        // The library takes a double, hence the cast from decimal.
        purchase.SetRevenue((double)revenue, currencyIsoCode);
        // Adjust uses this id to count a purchase once, even if it is reported again.
        purchase.DeduplicationId = transactionId;
        Track(AttributionEvents.Purchase, purchase);
    }

    public void SendAdRevenue(string? adProviderName, string? networkName, string? adUnit, string? adFormat, double revenue)
    {
        // The match is exact and case-sensitive: "max" gives "applovin_max_sdk", while "MAX", null
        // or an unknown provider gives "publisher_sdk".
        var source = adProviderName switch
        {
            "max" => "applovin_max_sdk",
            "ironsource" => "ironsource_sdk",
            _ => "publisher_sdk",
        };
        var earned = new AdjustAdRevenue(source) { AdRevenueNetwork = networkName, AdRevenueUnit = adUnit, AdRevenuePlacement = adFormat };
        earned.SetRevenue(revenue, "USD");
        Adjust.TrackAdRevenue(earned);
    }

    // Adjust notices that the game was uninstalled when this token stops working.
    static async Task HandOverPushToken()
    {
        // The pattern rejects both null and empty text, so Adjust only receives a token that has
        // content.
        if (await PushTokenUtils.GetAndroidPushToken(PushTokenAttempts) is { Length: > 0 } token) Adjust.SetPushToken(token);
    }

    void Start(PackagedConfig config, string appToken)
    {
        // Has to exist before the next line subscribes, because the handler there sends an event
        // and CreateEvent needs this loader to find its token.
        configLoader = new("adjust_config", "resources://BuiltInConfigs/adjust_config");
        IDFAHelper.ForceRefreshed += OnIdfaForceRefreshed;
        // Added before InitSdk, so that the player's id is already in place when the library
        // begins to send.
        Adjust.AddGlobalCallbackParameter("external_id", SDKCore.GameServer.ExternalId);
        // The attribution callback is part of these settings, so a report that comes right after
        // the start is not missed. Empty text for the Facebook app id or the default tracker
        // becomes null, which means not set.
        Adjust.InitSdk(new AdjustConfig(appToken, config.EnableSandboxEnvironment ? AdjustEnvironment.Sandbox : AdjustEnvironment.Production)
        {
            ExternalDeviceId = SDKCore.GameServer.ExternalId,
            LogLevel = config.EnableVerboseLogs ? AdjustLogLevel.Verbose : AdjustLogLevel.Error,
            IsSendingInBackgroundEnabled = true,
            IsPreinstallTrackingEnabled = true,
            AttributionChangedDelegate = OnAttribution,
            AttConsentWaitingInterval = SDKCore.RemoteConfig.GetIntWithExplicitDefaultValue("appsflyer_att_timeout", 60),
            FbAppId = config.FacebookAppId is "" ? null : config.FacebookAppId,
            DefaultTracker = config.DefaultTracker is "" ? null : config.DefaultTracker,
        });
        Adjust.GetAdid(id => userIdTcs.Complete(id));
        // Not awaited, so that up to ten attempts at getting the token do not hold up Init.
        HandOverPushToken().Forget();
    }

    void OnAttribution(AdjustAttribution attribution)
    {
        var values = attribution.AsDictionary();

        // A missing value is stored as empty text, and would otherwise look new at every start.
        var (network, campaign) = (attribution.Network ?? "", attribution.Campaign ?? "");
        // Raw data is saved only along with a new network or campaign. Stored "A" and "x" against
        // a report of "A" and "y" counts as a change; a report of "A" and "x" with other details
        // only raises the event below.
        if (network != MediaSource || campaign != Campaign)
        {
            // Has to come before the assignment, since MediaSource and Campaign read the store and
            // would already show the new values.
            logger.Info?.Log($"Attribution data changed \"{MediaSource}\" -> \"{network}\", \"{Campaign}\" -> \"{campaign}\"");
            (stored.MediaSource, stored.Campaign, stored.RawAttributionData) = (network, campaign, values);
            // Follows the saving, so that whatever reads the stored origin during the new start
            // finds the new one.
            SDKCore.GameServer.ForceReinit();
        }

        AttributionChanged?.Invoke(values);
    }

    void OnIdfaForceRefreshed()
    {
        // A refresh may also end without consent, and then there is nothing to report.
        if (IDFAPlugin.AuthorizationStatus == IDFAPlugin.Status.Authorized) SendEvent(AttributionEvents.TrackingAllowed);
    }

    /// <summary>
    /// Null tells the callers to drop the event. A missing token table is logged as a warning, a
    /// name without a token only in the verbose log.
    /// </summary>
    AdjustEvent? CreateEvent(string eventName)
    {
        // Covers three cases at once: Start has not run, the config has no value yet, or it holds
        // no Android table.
        if (configLoader?.Config?.AndroidTokenRemap is not { } tokens)
        {
            logger.Warning?.Log("Token remap config is not configured");
            return null;
        }

        // Gives null both for a name that is not in the table and for one listed with a null
        // token.
        var token = tokens.GetValueOrDefault(eventName);
        logger.Verbose?.Log($"Token for event \"{eventName}\" -> \"{token}\"");
        return token == null ? null : new AdjustEvent(token);
    }

    void Track(string eventName, AdjustEvent happened)
    {
        logger.Info?.Log($"Send event: \"{eventName}\" -> \"{happened.Token}\"");
        Adjust.TrackEvent(happened);
    }

    /// <summary>The token under which Adjust knows each event, by the event's name.</summary>
    public sealed class AdjustGameServerConfig
    {
        [JsonProperty("ios_token_remap")]
        public Dictionary<string, string?>? IOSTokenRemap { get; set; }

        [JsonProperty("android_token_remap")]
        public Dictionary<string, string?>? AndroidTokenRemap { get; set; }
    }
}

using Kestrune.Configs;
using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

/// <summary>
/// Keeps what AppsFlyer has said of the player's origin, and the rules by which ad revenue becomes events. This build does
/// not bring AppsFlyer's own library along, so what is sent to it ends here; one that does derives from this class.
/// </summary>
public partial class AppsFlyerManager
{
    const string ConversionEventSentKey = "KRN_AppsFlyer_ConversionEventSent";
    const string FreshUserKey = "KRN_AppsFlyer_IsFreshUserFireGcProEvent";

    readonly StoredAttribution stored = new("AppsFlyer");
    readonly RemoteConfigConfigProvider<GcProEventConfig?[]> gcProRemoteConfigProvider = new(GcProEventConfig.Key);

    /// <summary>
    /// Raised with what AppsFlyer has found out about the install. Like the other two events, only a build with the library raises it.
    /// </summary>
    public event Action<Dictionary<string, object?>>? OnConversionDataReceived;

    public event Action<Dictionary<string, object?>>? OnAppOpenAttribution;

    public event Action<Dictionary<string, object?>>? OnDeepLinkActivated;

    /// <summary>Set by the ads module, which counts for that event itself.</summary>
    public bool DisablePlatformGcProEvent { get; set; }

    public GcProEventConfig? GcProEventConfig => gcProRemoteConfigProvider.Config?.FirstOrDefault();

    public string MediaSource
    {
        get => stored.MediaSource;
        set => stored.MediaSource = value;
    }

    public string Campaign
    {
        get => stored.Campaign;
        set => stored.Campaign = value;
    }

    public Dictionary<string, JToken?>? RawAttributionData
    {
        get => stored.RawAttributionData;
        set => stored.RawAttributionData = value;
    }

    public bool IsConversionDataEventSent
    {
        get => StoredSettingsEx.GetBool(ConversionEventSentKey, defaultValue: false);
        set => StoredSettingsEx.SetBool(ConversionEventSentKey, value);
    }

    public virtual void Init()
    {
        if (SDKCore.Stats.FirstStartup) StoredSettingsEx.SetBool(FreshUserKey, true);
        SDKCore.Analytics.AddEventProcessor(new GCProEventProcessor(this));
    }

    public virtual string? GetAppsFlyerId() => null;

    public virtual void SendEvent(string name, Dictionary<string, string> payload)
    {
    }

    public virtual void SendPurchaseEvent(string currency, decimal revenue, string contentType)
    {
    }

    public void OnIdfaForceRefreshed() => SendEvent(AttributionEvents.TrackingAllowed, []);

    public void UpdateCpmValues(string? adFormat, double revenue)
    {
        if (!DisablePlatformGcProEvent) GcProProgress.TrackRevenue(adFormat, revenue);
    }

    /// <summary>Counts a round that has ended. Only a player who has been counted from the first start can earn the event.</summary>
    public void SendGcProEvent()
    {
        if (DisablePlatformGcProEvent) return;
        GcProProgress.GamesCount++;
        if (!GcProProgress.IsDue(GcProEventConfig) || !StoredSettingsEx.GetBool(FreshUserKey, defaultValue: false)) return;
        SDKCore.Analytics.LogEvent(AttributionEvents.GcPro);
        GcProProgress.IsEventLogged = true;
    }

    protected void TellConversionData(Dictionary<string, object?> data) => OnConversionDataReceived?.Invoke(data);

    protected void TellAppOpenAttribution(Dictionary<string, object?> data) => OnAppOpenAttribution?.Invoke(data);

    protected void TellDeepLink(Dictionary<string, object?> data) => OnDeepLinkActivated?.Invoke(data);
}

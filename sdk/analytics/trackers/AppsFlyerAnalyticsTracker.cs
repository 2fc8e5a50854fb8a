using Kestrune.Analytics;

namespace KestRune.Analytics;

/// <summary>Starts the AppsFlyer manager, and gives it the listed events with their context. It is not among the usual trackers.</summary>
public sealed class AppsFlyerAnalyticsTracker : AnalyticsTracker
{
    HashSet<string> eventWhitelist = [];

    public static void LogInAppPurchaseRevenue(string currencyIsoCode, decimal revenue, string contentType) =>
        SDKCore.AppsFlyer.SendPurchaseEvent(currencyIsoCode, revenue, contentType);

    public override void Init()
    {
        SDKCore.AppsFlyer.Init();
        InitEventWhitelist();
    }

    public void InitEventWhitelist() => eventWhitelist = AppsFlyerEvents.AllowedBy(new PlatformAnalyticsConfigData());

    public bool EventIsWhitelisted(string name) => name == AttributionEvents.GcPro || eventWhitelist.Contains(name.ToLowerInvariant());

    protected override void LogEventImplementation(Event e, DateTime? customTimestamp)
    {
        if (EventIsWhitelisted(e.Name)) SDKCore.AppsFlyer.SendEvent(AppsFlyerEvents.AdaptEventName(e.Name), e.Context());
    }
}

using KestRune.Analytics;

namespace Kestrune.Analytics;

/// <summary>Gives AppsFlyer the names of the events that the server had listed when the game started.</summary>
public sealed class AppsFlyerAnalyticsSink(IAnalyticsProxy proxy) : IAnalyticsSink
{
    public HashSet<string> EventWhitelist { get; private set; } = [];

    public void Initialize() => EventWhitelist = AppsFlyerEvents.AllowedBy(proxy.GetConfigData());

    public void SendEvent(AnalyticsEvent analyticsEvent)
    {
        var name = AppsFlyerEvents.AdaptEventName(analyticsEvent.Name);
        if (name != "" && EventWhitelist.Contains(name.ToLowerInvariant())) proxy.SendAppsFlyerEvent(name);
    }
}

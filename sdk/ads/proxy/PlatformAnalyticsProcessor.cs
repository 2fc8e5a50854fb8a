using KestRune.Analytics;

namespace Kestrune.Ads.Proxy;

/// <summary>Passes the events of the game and of the SDK's core to the ads, unchanged.</summary>
sealed class PlatformAnalyticsProcessor(AnalyticsEventHandler handler) : IAnalyticsEventProcessor
{
    public Event ProcessEvent(Event e)
    {
        handler(e.Name, e.ArgumentType, e.ArgumentValue, e.Payload);
        return e;
    }
}

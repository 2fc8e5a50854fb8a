using KestRune.Analytics;

namespace Kestrune.Ads.Proxy;

/// <summary>Lets the ads hear the events of the game and of the SDK's core, and leaves them as they are.</summary>
sealed class PlatformAnalyticsProcessor(AnalyticsEventHandler handler) : IAnalyticsEventProcessor
{
    public Event ProcessEvent(Event e)
    {
        handler(e.Name, e.ArgumentType, e.ArgumentValue, e.Payload);
        return e;
    }
}

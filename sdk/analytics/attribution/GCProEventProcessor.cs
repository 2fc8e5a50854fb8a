namespace KestRune.Analytics;

/// <summary>Tells the AppsFlyer manager of every round that ends.</summary>
sealed class GCProEventProcessor(AppsFlyerManager manager) : IAnalyticsEventProcessor
{
    public Event ProcessEvent(Event e)
    {
        if (e.Name == AnalyticEvents.GameEnded) manager.SendGcProEvent();
        return e;
    }
}

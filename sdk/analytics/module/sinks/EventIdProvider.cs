namespace Kestrune.Analytics;

/// <summary>Numbers the module's events, from the same sequence as those of the core.</summary>
sealed class EventIdProvider(IAnalyticsProxy proxy)
{
    public int GetEventId()
    {
        var data = proxy.GetAnalyticsData();
        var id = ++data.EventCounter;
        proxy.SetAnalyticsData(data);
        return id;
    }
}

using KestRune.Analytics;

namespace Kestrune.Analytics;

/// <summary>Notes when an event happened, and in which session. It refuses an event that has been here before.</summary>
public sealed class AnalyticsTrackerDecorator(IAnalyticsProxy proxy) : IAnalyticsDecorator
{
    public void DecorateEvent(AnalyticsEvent analyticsEvent)
    {
        var data = analyticsEvent.Data;
        data.Add(DataKeys.AppVersion, EventFacts.AppVersion);
        data.Add(DataKeys.CreatedAt, EventFacts.TimeText(proxy.GetDateTimeNowUtc()));
        data.Add(DataKeys.Offline, EventFacts.Offline);
        if (proxy.GetSessionInfo() is { } session) data.Add(DataKeys.SessionNumber, session.SessionNumber);
    }
}

namespace Kestrune.Analytics;

/// <summary>For a game whose modules tell nobody what happens in them.</summary>
public sealed class NoAnalytics : IAnalytics
{
    public void Init()
    {
    }

    public void SendEvent(AnalyticsEvent analyticsEvent)
    {
    }

    public void SendDeepLinkOpenedEvent(string details, string screenName)
    {
    }
}

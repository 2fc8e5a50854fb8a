using Kestrune.Analytics;

namespace Kestrune.Deeplinks.Analytics;

/// <summary>Reports opened deep links to the analytics module.</summary>
public sealed class AnalyticsTracker(IAnalytics analytics)
{
    const string ScreenName = "deeplink";

    public void Track(string url) => analytics.SendDeepLinkOpenedEvent(url, ScreenName);
}

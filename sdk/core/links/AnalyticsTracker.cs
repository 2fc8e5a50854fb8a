using Kestrune.Analytics;

namespace Kestrune.Deeplinks.Analytics;

public sealed class AnalyticsTracker(IAnalytics analytics)
{
    const string ScreenName = "deeplink";

    public void Track(string url) => analytics.SendDeepLinkOpenedEvent(url, ScreenName);
}

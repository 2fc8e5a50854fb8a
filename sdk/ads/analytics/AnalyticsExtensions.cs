using Kestrune.Analytics;

namespace Kestrune.Ads;

/// <summary>Sends an event in the categories that all events of the ads share.</summary>
static class AnalyticsExtensions
{
    public static void SendAdEvent(this IAnalytics analytics, string name, Dictionary<string, object?>? payload = null) =>
        analytics.SendEvent(new AnalyticsEvent { Name = name, Categories = ["Global", "Ads", "MemoryInfo"], Payload = payload ?? [] });
}

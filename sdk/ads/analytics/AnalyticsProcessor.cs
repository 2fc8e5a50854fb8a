using Kestrune.Analytics;

namespace Kestrune.Ads;

/// <summary>Passes the analytics events of the SDK's modules to the ads.</summary>
sealed class AnalyticsProcessor(AnalyticsEventHandler handler) : IAnalyticsPostprocessor
{
    public void ProcessEvent(AnalyticsEvent analyticsEvent, IAnalytics analytics) => handler(
        analyticsEvent.Name,
        analyticsEvent.Data.GetValueOrDefault("argument_type") as string,
        analyticsEvent.Data.GetValueOrDefault("argument_value") as string,
        analyticsEvent.Payload);
}

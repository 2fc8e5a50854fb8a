/*
 * Wraps the arguments of each ad event in its record and passes that to Send, unchanged and
 * unchecked.
 */
using Kestrune.Ads;
using Kestrune.Analytics.Events;

namespace Kestrune.Analytics;

/// <content>The events of ads and of what they earn.</content>
public partial interface IAnalytics
{
    /// <summary>
    /// Arguments are matched by position, and value and revenue are both doubles, so swapping them
    /// compiles and reports the wrong amounts.
    /// </summary>
    void SendCumulativeRevenueThresholdEvent(
        string? adPlatform, string? adSource, string? adUnitName, string? adFormat, double value, string? currency, double revenue) =>
        Send(new CumulativeRevenueThresholdEvent(adPlatform, adSource, adUnitName, adFormat, value, currency, revenue));

    void SendRevenueThresholdEvent(decimal cumulativeRevenue) => Send(new RevenueThresholdEvent(cumulativeRevenue));

    void SendAdImpression() => Send(new AdImpression());

    void SendAdImpressionInterstitial() => Send(new AdImpressionInterstitial());

    void SendAdImpressionRewarded() => Send(new AdImpressionRewarded());
}

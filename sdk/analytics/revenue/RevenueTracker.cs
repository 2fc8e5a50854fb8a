namespace KestRune.Analytics;

/// <summary>
/// Hands what the game earns to the services that want to know. A failure is logged and ends the report, but never the ad or
/// the purchase that was reported.
/// </summary>
public sealed class RevenueTracker : IRevenueTracker
{
    public void TrackAdRevenue(AdRevenueData data) => ActionExtensions.SafeInvoke(FanOut, data);

    public void TrackIapRevenue(IapRevenueData data)
    {
        if (data.Sandbox) return;
        ActionExtensions.SafeInvoke(() => SDKCore.Adjust.SendPurchaseEvent(data.CurrencyCode, data.Revenue, data.TransactionId));
    }

    static void FanOut(AdRevenueData ad)
    {
        // A network that does not report revenue gives -1, which must not be booked as a loss.
        if (ad.Revenue < 0) return;
        var revenue = (double)ad.Revenue;
        SDKCore.AppsFlyer.SendAdRevenue(ad.AdProviderName, ad.NetworkName, ad.AdUnitId, ad.AdFormat, revenue);
        SDKCore.Adjust.SendAdRevenue(ad.AdProviderName, ad.NetworkName, ad.AdUnitId, ad.AdFormat, revenue);
        FirebaseAnalyticsTracker.SendAdRevenue(ad.AdProviderName, ad.NetworkName, ad.AdUnitId, ad.AdFormat, revenue);
    }
}

/*
 * Adapts the older call with loose arguments to SDKCore.RevenueTracker, which passes the record on
 * to the services.
 */
namespace KestRune.Analytics;

/// <summary>Packs its arguments into one record for the revenue tracker.</summary>
public sealed class AdRevenueTracker : IAdRevenueTracker
{
    public void ProcessAdRevenue(string? adProviderName, string? networkName, string? adUnit, string? adFormat, double revenue)
    {
        // Casting NaN or an infinity to decimal throws. A negative amount passes here and is
        // dropped later by RevenueTracker.
        if (!double.IsFinite(revenue)) return;
        SDKCore.RevenueTracker.TrackAdRevenue(new AdRevenueData
        {
            AdProviderName = adProviderName,
            NetworkName = networkName,
            AdUnitId = adUnit,
            AdFormat = adFormat,
            Revenue = (decimal)revenue,
        });
    }
}

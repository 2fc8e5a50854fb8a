namespace KestRune.Analytics;

/// <summary>The older way to report what an ad has earned.</summary>
public interface IAdRevenueTracker
{
    void ProcessAdRevenue(string? adProviderName, string? networkName, string? adUnit, string? adFormat, double revenue);
}

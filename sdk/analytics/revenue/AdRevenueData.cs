namespace KestRune.Analytics;

/// <summary>One ad that was shown and paid for.</summary>
public sealed class AdRevenueData
{
    /// <summary>In US dollars; below 0 when the network did not say.</summary>
    public decimal Revenue { get; set; }

    /// <summary>The currency that the source states. The revenue is treated as US dollars all the same.</summary>
    public string? CurrencyCode { get; set; }

    /// <summary>The mediation that served the ad, such as "max".</summary>
    public string? AdProviderName { get; set; }

    public string? NetworkName { get; set; }

    public string? AdUnitId { get; set; }

    /// <summary>"interstitial", "rewardedVideo" or "banner".</summary>
    public string? AdFormat { get; set; }
}

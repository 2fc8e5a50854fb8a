namespace Platform;

/// <summary>What one ad has earned, for the attribution service.</summary>
public sealed record AdjustAdRevenue(string Source)
{
    public string? AdRevenueNetwork { get; init; }

    public string? AdRevenueUnit { get; init; }

    public string? AdRevenuePlacement { get; init; }

    public (double Amount, string Currency)? Revenue { get; private set; }

    public void SetRevenue(double amount, string currency) => Revenue = (amount, currency);
}

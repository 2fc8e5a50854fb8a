namespace KestRune.Analytics;

/// <summary>One completed purchase.</summary>
public sealed class IapRevenueData
{
    /// <summary>The price as the store states it, in the player's currency.</summary>
    public decimal Revenue { get; set; }

    public string? CurrencyCode { get; set; }

    public string? TransactionId { get; set; }

    /// <summary>A test purchase, for which nobody paid.</summary>
    public bool Sandbox { get; set; }
}

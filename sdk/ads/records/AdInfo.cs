namespace Kestrune.Ads;

/// <summary>One ad that was loaded or shown.</summary>
public sealed class AdInfo : AdUnitReport
{
    public string? NetworkName { get; set; }

    public string? CreativeId { get; set; }

    /// <summary>US dollars for one impression; -1 when the network does not say.</summary>
    public double Revenue { get; set; }

    public string? RevenuePrecision { get; set; }

    internal bool HasKnownRevenue => Revenue is >= 0 and < int.MaxValue;

    /// <summary>What a thousand such impressions earn.</summary>
    internal double Cpm => Revenue * 1000;

    /// <summary>0 for a number that no decimal can hold.</summary>
    internal decimal DecimalRevenue => Math.Abs(Revenue) < int.MaxValue ? (decimal)Revenue : 0;

    /// <summary>What a unit holds while it has no ad.</summary>
    public static AdInfo Empty(string? adUnitId) => new() { AdUnitId = adUnitId, NetworkName = "null", CreativeId = "null" };
}

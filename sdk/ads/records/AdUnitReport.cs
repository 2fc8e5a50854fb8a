namespace Kestrune.Ads;

/// <summary>What every report of an ad provider names: the ad unit that it is about, and the auction.</summary>
public abstract class AdUnitReport
{
    public string? AdUnitId { get; set; }

    [Obsolete("Use AdUnitId instead")]
    public string? AdUnit
    {
        get => AdUnitId;
        set => AdUnitId = value;
    }

    public string? AuctionId { get; set; }
}

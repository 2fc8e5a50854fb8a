namespace Kestrune.Ads;

/// <summary>Why an ad could not be loaded or shown.</summary>
public sealed class ErrorInfo
{
    public string? AdUnitId { get; set; }

    [Obsolete("Use AdUnitId instead")]
    public string? AdUnit
    {
        get => AdUnitId;
        set => AdUnitId = value;
    }

    public string? AuctionId { get; set; }

    public string? Message { get; set; }

    /// <summary>The source's own; 0 when it has none.</summary>
    public int Code { get; set; }
}
